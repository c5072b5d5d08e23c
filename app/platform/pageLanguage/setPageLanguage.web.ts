/** Screen readers pronounce the page in this language, and browsers offer to translate it from there. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}
