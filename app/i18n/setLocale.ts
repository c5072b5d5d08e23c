import { translations, type Language } from "./translations"

export const setLocale = (language: Language) => {
  translations.locale = language
}
