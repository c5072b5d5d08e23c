import type { Language } from "@/i18n/I18nIndex"
import { getShortRelativeTime } from "@/utils/getShortRelativeTime"
import { Time } from "@/utils/Time"

import { hasPassed } from "./hasPassed"

/** How far a moment is from now, for a label that follows the clock while somebody looks at it. */
export const getTimeFromNow = (date: Date, language: Language) => {
  // Not for its answer: it brings whoever observes this back within a minute.
  hasPassed(Date.now() + Time.MINUTE)
  return getShortRelativeTime(date, language)
}
