/** Only a page in a browser has a language of its own. */
export const setPageLanguage = (_language: string) => {}
