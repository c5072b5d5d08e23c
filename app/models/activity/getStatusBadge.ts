/*
 * Turns the state of an activity's sale into the badge a card shows: a colour variant with a
 * translated label, or null when there is nothing to tell. Expiry of the activity outranks the
 * sale status, which then picks the label in the switch.
 */
import { type Language, translate } from "@/i18n/I18nIndex"

import { getTimeFromNow } from "../helpers/getTimeFromNow"
import type { SalesStatus } from "./getSalesStatus"

type Sale = {
  hasExpired: boolean
  salesStatus: SalesStatus
  nextReleaseDate: Date | null
  shouldDisplayAttendance: boolean
  availableTicketCount: number
}

export type StatusBadge = { variant: "secondary" | "tertiary"; label: string }

/**
 * The count appears in the label only if attendance may be displayed; otherwise the text just says
 * that tickets are available.
 */
const getSellingLabel = ({ shouldDisplayAttendance, availableTicketCount: count }: Sale) =>
  shouldDisplayAttendance
    ? translate("ticket.tickets-left-count:label", { count })
    : translate("ticket.tickets-are-available")

/** What cards tell of an activity's tickets. */
export const getStatusBadge = (sale: Sale, language: Language): StatusBadge | null => {
  if (sale.hasExpired) return { variant: "tertiary", label: translate("activity.expired:status-label") }

  // There is no default case, so under strict checks a status added to SalesStatus fails to
  // compile until it gets a badge here.
  switch (sale.salesStatus) {
    case "no-tickets":
      return null
    case "pending": {
      // Once the release has passed, the tickets are on sale, whatever the record said when it came.
      if (!sale.nextReleaseDate) return { variant: "secondary", label: getSellingLabel(sale) }
      const timeWithSuffix = getTimeFromNow(sale.nextReleaseDate, language)
      const label = translate("ticket.time-left-until-release:label", { timeWithSuffix })
      return { variant: "secondary", label }
    }
    case "selling":
      return { variant: "secondary", label: getSellingLabel(sale) }
    case "sold-out":
      return { variant: "tertiary", label: translate("ticket.sold-out:label") }
    case "expired":
      return { variant: "tertiary", label: translate("ticket.expired:label") }
  }
}
