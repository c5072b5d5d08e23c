import dayjs from "dayjs"
import sv from "dayjs/locale/sv"

import { type Language, setLocale } from "@/i18n/I18nIndex"

/** The language of texts and dates, for the whole run. */
export const setLocales = (language: Language) => {
  setLocale(language)
  dayjs.locale(language === "sv" ? sv : language)
}
