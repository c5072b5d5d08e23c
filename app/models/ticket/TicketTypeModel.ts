/*
 * Describes a kind of ticket on sale and works out what it costs this account and whether it can
 * go in the cart. The account's active memberships come from the root store; they select the
 * discounts, the best of which sets the net price. Required memberships decide on eligibility,
 * which together with status and release date opens the cart. The views are stacked in blocks
 * because the later ones read the earlier ones through self.
 */
import { type Instance, types } from "mobx-state-tree"

import { Time } from "@/utils/Time"
import { isNotNull } from "@/utils/isNotNull"
import { uniqueElementsByKey } from "@/utils/uniqueElementsByKey"

import { hasPassed } from "../helpers/hasPassed"
import { withRootStore } from "../helpers/withRootStore"
import { type MembershipDiscount, MembershipDiscountModel } from "../membership/MembershipDiscountModel"
import type { MembershipType } from "../membership/MembershipTypeModel"
import { CurrencyModel } from "../value/CurrencyModel"
import { getPriceLabel } from "../value/getPriceLabel"
import { AvailabilityStatusModel } from "./AvailabilityStatusModel"
import { getBestDiscount } from "./getBestDiscount"
import { RequestedInfoModel } from "./RequestedInfoModel"
import { RequiredMembershipsModel } from "./RequiredMembershipsModel"

/** How long before its release a ticket type can be put in the cart. */
const CART_LEAD = Time.DAY

/** A kind of ticket that an activity sells. */
export const TicketTypeModel = types
  .model("TicketTypes", {
    key: types.identifier,
    departmentCurrency: types.maybeNull(CurrencyModel),
    description: types.maybeNull(types.string),
    /** The end of the sale. */
    endDate: types.Date,
    isTransferable: types.boolean,
    hasDiscountCodes: types.boolean,
    maxTicketCountPerUser: types.number,
    membershipDiscounts: types.maybeNull(types.array(MembershipDiscountModel)),
    name: types.string,
    listPrice: types.number,
    requestedInfo: types.maybeNull(types.array(RequestedInfoModel)),
    requiredMemberships: types.maybeNull(RequiredMembershipsModel),
    /** The release. */
    startDate: types.Date,
    /** As it was when the record came. */
    status: AvailabilityStatusModel,
    availableTicketCount: types.number,
    reservedTicketCount: types.number,
    ticketCount: types.number,
  })
  .extend(withRootStore)
  .views((self) => ({
    get availability() {
      return { date: self.startDate, status: self.status }
    },
    // Without required memberships, everybody is eligible.
    get accountIsEligible(): boolean {
      return self.requiredMemberships?.accountIsEligible ?? true
    },
    /** The best discount that the account's memberships give. */
    get appliedMembershipDiscount(): MembershipDiscount | null {
      const { activeMembershipKeys } = self.rootStore.membershipStore
      // A discount whose membership type is missing can't be matched to the account and is left
      // out.
      const discounts = (self.membershipDiscounts ?? []).filter(
        ({ membershipType }) => membershipType && activeMembershipKeys.includes(membershipType.key),
      )
      // At a list price of 100, discounts that lead to 80 and 70 give the second one. Null if the
      // account has none.
      return getBestDiscount(discounts, self.listPrice)
    },
    /** All that give a discount or are required. */
    get associatedMemberships(): MembershipType[] {
      const discounting = (self.membershipDiscounts ?? []).map(({ membershipType }) => membershipType)
      const required = self.requiredMemberships?.membershipTypes ?? []
      // A membership that is both required and discounting appears once.
      return uniqueElementsByKey([...discounting, ...required].filter(isNotNull), "key")
    },
    // False for null as well as for an empty list.
    get hasRequestedInfo(): boolean {
      return Boolean(self.requestedInfo?.length)
    },
  }))
  .views((self) => ({
    // All three must hold: an open or coming sale, an eligible account and a release at most a day
    // away. A release on Friday at noon opens the cart on Thursday at noon, even while the status
    // is still pending.
    get canBeAddedToCart(): boolean {
      const isOnItsWay = self.status === "selling" || self.status === "pending"
      return isOnItsWay && self.accountIsEligible && hasPassed(self.startDate.getTime() - CART_LEAD)
    },
    get connectedMemberships(): MembershipType[] {
      return self.associatedMemberships.filter(({ isActive }) => isActive)
    },
    // The rest of the associated memberships: together with connectedMemberships it covers them
    // all without overlap.
    get unconnectedMemberships(): MembershipType[] {
      return self.associatedMemberships.filter(({ isActive }) => !isActive)
    },
    // The fallback applies when there is no discount. A discounted price of 0 is kept, which a
    // plain truth test would lose.
    get netPrice(): number {
      return self.appliedMembershipDiscount?.getDiscountedPrice(self.listPrice) ?? self.listPrice
    },
  }))
  .views((self) => ({
    // Compares prices, so a discount that takes nothing off doesn't count as applied.
    get hasAppliedDiscount(): boolean {
      return self.netPrice < self.listPrice
    },
    // Both labels are there even without a discount, and then they are the same.
    get priceLabels() {
      return {
        listPriceLabel: getPriceLabel(self.listPrice, self.departmentCurrency),
        netPriceLabel: getPriceLabel(self.netPrice, self.departmentCurrency),
      }
    },
  }))
  .actions((self) => ({
    /** The release has come. */
    setSelling() {
      // The status doesn't follow the clock by itself, so this has to be called when startDate is
      // reached.
      self.status = "selling"
    },
  }))

export interface TicketType extends Instance<typeof TicketTypeModel> {}
