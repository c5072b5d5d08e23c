import type { Language } from "@/i18n/I18nIndex"

/** The date library's locale that carries the short relative times ("5m", "3h") of an app language. */
export const getRelativeTimeShortFormatLocale = (language: Language) =>
  language === "sv" ? "sv-fi" : "en-nz"
