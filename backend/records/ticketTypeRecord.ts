/*
 * Builds the record of a ticket type as one user sees it, with the stock left, the membership
 * discounts and the requirements. The stored discount code entries are searched only to tell
 * whether one covers this ticket type, and the codes themselves stay out of the record.
 */
import type { TicketTypeDto } from "../../app/services/api/ticket/ticketTypeMapper"
import type { State } from "../createState"
import type { TicketType } from "../data/ticketTypes"
import { availableCount } from "../shop/stock"
import { membershipTypeByKey, partialMembershipType, requirementRecord } from "./membershipTypeRecord"

/**
 * Turns an empty list into null, so that a reader can test for the section as a whole.
 */
const orNull = <Item>(items: Item[]) => (items.length > 0 ? items : null)

/**
 * Each discount has its membership type's key replaced by a partial record, which includes this
 * user's own membership and application. The key must name a stored type, or building that record
 * throws.
 */
export const ticketTypeRecord = (state: State, userKey: string, ticketType: TicketType) => {
  const { ticketTypeKey, name, description, price, startDate, endDate, ticketCount } = ticketType
  return {
    ticketTypeKey,
    name,
    description,
    price,
    startDate,
    endDate,
    ticketCount,
    availableTicketCount: availableCount(state, ticketType),
    maxTicketCountPerUser: ticketType.maxTicketCountPerUser,
    isTransferable: ticketType.isTransferable,
    hasDiscountCodes: state.discountCodes.some(({ ticketTypeKeys }) =>
      ticketTypeKeys.includes(ticketTypeKey),
    ),
    membershipTypeDiscounts: orNull(
      ticketType.membershipDiscounts.map(({ membershipTypeKey, ...discount }) => ({
        ...discount,
        membershipType: partialMembershipType(state, userKey, membershipTypeByKey(state, membershipTypeKey)!),
      })),
    ),
    requiredMembershipTypes: requirementRecord(state, userKey, ticketType.required),
    requestedInfo: orNull(ticketType.questions),
  } satisfies TicketTypeDto
}
