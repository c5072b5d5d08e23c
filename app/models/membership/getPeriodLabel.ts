import dayjs from "dayjs"

import { translate } from "@/i18n/I18nIndex"

const LAST_DAY = "D MMM YYYY"

/** How long a membership is valid: "1 Jan – 31 Dec 2025". */
export const getPeriodLabel = (validFrom: Date | null, validTo: Date | null): string => {
  if (!validTo) return translate("membership-checkout.membership-period-card.lifetime-membership-label")
  const end = dayjs(validTo)
  const lastDay = end.format(LAST_DAY)
  if (!validFrom) return `${translate("membership-card.valid-thru")} ${lastDay}`
  const start = dayjs(validFrom)
  return `${start.format(start.isSame(end, "year") ? "D MMM" : LAST_DAY)} – ${lastDay}`
}
