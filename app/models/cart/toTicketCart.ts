import { getSnapshot, type SnapshotIn } from "mobx-state-tree"

import type { Activity } from "../activity/ActivityModel"
import type { TicketType } from "../ticket/TicketTypeModel"
import type { TicketCartModel } from "./TicketCartModel"

const toEntryCategory = (ticketType: TicketType) => ({
  key: ticketType.key,
  ticketType: ticketType.key,
  accountIsEligible: ticketType.accountIsEligible,
  availability: { date: ticketType.startDate, status: ticketType.status },
  listPrice: ticketType.listPrice,
  maxEntryCount: ticketType.maxTicketCountPerUser,
  membershipDiscounts: ticketType.membershipDiscounts?.map(({ key }) => key) ?? null,
  name: ticketType.name,
  /** The cart reads it from the ticket type, and follows its changes. */
  requestedInfo: ticketType.requestedInfo && getSnapshot(ticketType.requestedInfo),
  status: ticketType.status,
})

/** What an activity sells, by the keys of the ticket types. */
export const toEntryCategories = (ticketTypes: readonly TicketType[] | null | undefined) =>
  Object.fromEntries((ticketTypes ?? []).map((ticketType) => [ticketType.key, toEntryCategory(ticketType)]))

/** An empty cart for the tickets of an activity. */
export const toTicketCart = (
  key: string,
  { key: activityKey, details, ticketTypes }: Activity,
): SnapshotIn<typeof TicketCartModel> => {
  const currency = details?.departmentCurrency ?? null
  return {
    key,
    activity: activityKey,
    meta: { hostKey: activityKey },
    currency,
    discountCodeStore: currency && {
      currency,
      endpointUrl: `/v3/activities/activity/${activityKey}/discounts-by-code`,
    },
    entryCategoryMap: toEntryCategories(ticketTypes),
  }
}
