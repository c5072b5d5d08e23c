import "./RelativeTimeLocales"

import dayjs from "dayjs"

import type { Language } from "@/i18n/I18nIndex"

import { getRelativeTimeShortFormatLocale } from "./getRelativeTimeShortFormatLocale"

/** How far a moment is from now: "5m", "3h". */
export const getShortRelativeTime = (date: Date | number, language: Language) =>
  dayjs(date).locale(getRelativeTimeShortFormatLocale(language)).fromNow(true)
