/*
 * Gathers the membership types from both places where a ticket type can name them, its discounts
 * and its requirements. Gaps and repeats are removed first, and partialMembershipTypeMapper then
 * maps what remains.
 */
import { isNotNull } from "@/utils/isNotNull"
import { uniqueElementsByKey } from "@/utils/uniqueElementsByKey"

import { listMapper } from "../listMapper"
import { partialMembershipTypeMapper } from "../membership/partialMembershipTypeMapper"
import type { TicketTypeDto } from "../ticket/ticketTypeMapper"
import type { ActivityDto } from "./activityMapper"

/**
 * Either source may be null or missing and then counts as empty.
 */
const membershipTypesOf = ({ membershipTypeDiscounts, requiredMembershipTypes }: TicketTypeDto) => [
  ...(membershipTypeDiscounts ?? []).map(({ membershipType }) => membershipType),
  ...(requiredMembershipTypes?.membershipTypes ?? []),
]

/** The membership types that the activities' tickets name, each once. */
export const extractAndMapMembershipTypes = (activities: readonly ActivityDto[]) => {
  const membershipTypes = activities.flatMap(({ ticketTypes }) =>
    (ticketTypes ?? []).flatMap(membershipTypesOf).filter(isNotNull),
  )
  // Repeats go before the mapping, since membershipTypeKey is the name that the key has in the
  // DTO.
  return listMapper(partialMembershipTypeMapper(), uniqueElementsByKey(membershipTypes, "membershipTypeKey"))
}
