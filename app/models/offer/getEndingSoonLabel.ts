import { translate } from "@/i18n/I18nIndex"
import { Time } from "@/utils/Time"

import { hasPassed } from "../helpers/hasPassed"

/** Counts the full hours of an offer's last day. */
export const getEndingSoonLabel = (endDate: Date): string | null => {
  const end = endDate.getTime()
  if (!hasPassed(end - Time.DAY - 1) || hasPassed(end)) return null

  const count = Math.floor((end - Date.now()) / Time.HOUR)
  // Observed, so that the label changes with the next hour.
  hasPassed(end - count * Time.HOUR)
  return translate("offers.ending-soon", { count })
}
