/*
 * Switches the language in one call, setting the shared translations object's locale before the
 * page language so that both get the same value.
 */
import { setPageLanguage } from "@/platform/pageLanguage/setPageLanguage"

import { translations, type Language } from "./translations"

export const setLocale = (language: Language) => {
  translations.locale = language
  setPageLanguage(language)
}
