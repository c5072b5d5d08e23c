/** The pieces of a text, of which every second one stood between `<f>` and `</f>`. */
export const splitHighlights = (text: string) => text.split(/<\/?f>/)
