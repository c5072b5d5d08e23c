/*
 * Turns the validity of a membership into one line of text, taking the special cases first:
 * lifetime, no end, no start.
 */
import dayjs from "dayjs"

import { translate } from "@/i18n/I18nIndex"

type Period = { isLifetime: boolean; validFrom: Date | null; validTo: Date | null }

const LAST_DAY = "D MMM YYYY"

/** How long a membership is valid: "1 Jan – 31 Dec 2025". */
export const getPeriodLabel = ({ isLifetime, validFrom, validTo }: Period): string => {
  if (isLifetime) return translate("membership-checkout.membership-period-card.lifetime-membership-label")
  // With neither date, the label is empty.
  if (!validTo) return validFrom ? `${dayjs(validFrom).format(LAST_DAY)} –` : ""
  const end = dayjs(validTo)
  const lastDay = end.format(LAST_DAY)
  if (!validFrom) return `${translate("membership-card.valid-thru")} ${lastDay}`
  const start = dayjs(validFrom)
  // The start leaves out its year if the end has the same one.
  return `${start.format(start.isSame(end, "year") ? "D MMM" : LAST_DAY)} – ${lastDay}`
}
