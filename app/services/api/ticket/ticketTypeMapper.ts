/*
 * Turns a ticket type into the app's form, in the currency that the caller gives, since the dto
 * has none of its own. The currency reaches the questions and the discounts, and the discounts get
 * the list price as well. Nested parts that are missing or null become null, so readers have one
 * case to test.
 */
import { sortByIndex } from "@/utils/sortByIndex"

import type { PartialMembershipTypeDto } from "../membership/partialMembershipTypeMapper"
import { requiredText } from "../requiredText"
import type { CurrencyDto } from "../value/CurrencyDto"
import { getAvailabilityStatus } from "./getAvailabilityStatus"
import { type MembershipDiscountDto, membershipDiscountMapper } from "./membershipDiscountMapper"
import type { RequestedInfoDto } from "./RequestedInfoDto"
import { requestedInfoMapper } from "./requestedInfoMapper"
import { type RequiredMembershipsDto, requiredMembershipsMapper } from "./requiredMembershipsMapper"

export type TicketTypeDto = {
  ticketTypeKey: string
  availableTicketCount: number
  description: string | null
  endDate: number
  isTransferable: boolean
  hasDiscountCodes: boolean
  maxTicketCountPerUser: number
  /**
   * Joins the shape that membershipDiscountMapper needs with the fuller membership type, of which
   * only the key is passed on.
   */
  membershipTypeDiscounts?: (MembershipDiscountDto & { membershipType: PartialMembershipTypeDto })[] | null
  name: string
  price: number
  requestedInfo?: RequestedInfoDto[] | null
  requiredMembershipTypes?: (RequiredMembershipsDto & { membershipTypes: PartialMembershipTypeDto[] }) | null
  startDate: number
  ticketCount: number
}

/**
 * reservedTicketCount is derived: of 100 tickets with 30 available, 70 are reserved. This presumes
 * that the available count doesn't exceed the total. The questions are sorted on the new array
 * that map returns, so the dto keeps its own order. An empty list of discounts stays empty when
 * there is a currency.
 */
export const ticketTypeMapper = (dto: TicketTypeDto, currency: CurrencyDto | null) => {
  const { membershipTypeDiscounts, requestedInfo, requiredMembershipTypes } = dto
  return {
    key: requiredText(dto.ticketTypeKey, "ticketTypeKey"),
    availableTicketCount: dto.availableTicketCount,
    departmentCurrency: currency,
    description: dto.description,
    endDate: dto.endDate,
    isTransferable: dto.isTransferable,
    hasDiscountCodes: dto.hasDiscountCodes,
    maxTicketCountPerUser: dto.maxTicketCountPerUser,
    // Without a currency everything is free, and there is nothing to discount.
    membershipDiscounts:
      membershipTypeDiscounts && currency
        ? membershipTypeDiscounts.map(membershipDiscountMapper(dto.price, currency))
        : null,
    name: dto.name,
    listPrice: dto.price,
    requestedInfo: requestedInfo?.map(requestedInfoMapper(currency)).sort(sortByIndex) ?? null,
    requiredMemberships: requiredMembershipTypes ? requiredMembershipsMapper(requiredMembershipTypes) : null,
    reservedTicketCount: dto.ticketCount - dto.availableTicketCount,
    startDate: dto.startDate,
    status: getAvailabilityStatus(dto),
    ticketCount: dto.ticketCount,
  }
}
