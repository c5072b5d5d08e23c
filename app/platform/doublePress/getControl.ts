/** What takes the presses on an element of the page. */
export const getControl = (element: Element) => element.closest("[tabindex], a") ?? element
