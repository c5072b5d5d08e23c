import { applySnapshot, getSnapshot, type IAnyModelType, types } from "mobx-state-tree"

import type { DiscountDto } from "@/services/api/cart/DiscountDto"

import { withRootStore } from "../helpers/withRootStore"
import type { MembershipDiscount } from "../membership/MembershipDiscountModel"
import { AvailabilityStatusModel } from "../ticket/AvailabilityStatusModel"
import { getBestDiscount } from "../ticket/getBestDiscount"
import { CartEntryCategoryStatusModel } from "./CartEntryCategoryStatusModel"
import type { DiscountCode } from "./DiscountCodeModel"
import { discountCodeReference, membershipDiscountReference } from "./discountReferences"

const AvailabilityModel = types.model({
  date: types.maybeNull(types.Date),
  status: types.optional(AvailabilityStatusModel, "selling"),
})

/** What an organiser can change of it. */
export type EntryCategoryOffer = { listPrice: number }

/**
 * Makes the model of one kind of thing on sale in a cart, with an entry for each unit that the buyer takes. Its
 * price, in minor units, is worked out in here.
 */
export const cartEntryCategoryFactory = <Entry extends IAnyModelType>(name: string, entryModel: Entry) =>
  types
    .model(name, {
      /** That of the ticket type or membership period. */
      key: types.string,
      accountIsEligible: false,
      availability: types.optional(AvailabilityModel, {}),
      discountCodes: types.array(discountCodeReference),
      listPrice: types.number,
      /** The most that one buyer can take. */
      maxEntryCount: types.maybeNull(types.number),
      membershipDiscounts: types.maybeNull(types.array(membershipDiscountReference)),
      name: types.string,
      /** As it was when the cart was made. */
      status: CartEntryCategoryStatusModel,
      entries: types.array(entryModel),
    })
    .extend(withRootStore)
    .views((self) => ({
      get numberOfEntries(): number {
        return self.entries.length
      },
      /** What the answers of all entries cost. */
      get priceIncrement(): number {
        const entries: readonly { priceIncrement: number }[] = self.entries
        return entries.reduce((sum, { priceIncrement }) => sum + priceIncrement, 0)
      },
      get appliedMembershipDiscount(): MembershipDiscount | null {
        const { activeMembershipKeys } = self.rootStore.membershipStore
        const discounts = (self.membershipDiscounts ?? []).filter((discount?: MembershipDiscount) =>
          activeMembershipKeys.includes(discount?.membershipType?.key ?? ""),
        )
        return getBestDiscount(discounts, self.listPrice)
      },
      get appliedDiscountCode(): DiscountCode | null {
        return getBestDiscount<DiscountCode>(self.discountCodes, self.listPrice)
      },
    }))
    .views((self) => ({
      get hasBeenAdded(): boolean {
        return self.numberOfEntries > 0
      },
      get appliedDiscount(): MembershipDiscount | DiscountCode | null {
        const { appliedMembershipDiscount, appliedDiscountCode, listPrice } = self
        // The membership's comes first: it applies when both give the same price.
        return getBestDiscount(
          [appliedMembershipDiscount, appliedDiscountCode].filter((discount) => discount !== null),
          listPrice,
        )
      },
    }))
    .views((self) => ({
      /** The price of one unit. */
      get netPrice(): number {
        return self.appliedDiscount?.getDiscountedPrice(self.listPrice) ?? self.listPrice
      },
      get discountDto(): DiscountDto | null {
        return self.appliedDiscount?.dto ?? null
      },
    }))
    .views((self) => ({
      get discountedAmount(): number {
        return self.listPrice - self.netPrice
      },
      get netPriceAfterPriceIncrement(): number {
        return self.numberOfEntries * self.netPrice + self.priceIncrement
      },
    }))
    .actions((self) => ({
      addEntry() {
        if (self.maxEntryCount === null || self.numberOfEntries < self.maxEntryCount) self.entries.push({})
      },
      removeEntry() {
        self.entries.pop()
      },
      addDiscountCode(discountCode: DiscountCode) {
        if (!self.discountCodes.includes(discountCode)) self.discountCodes.push(discountCode)
      },
    }))
    .actions((self) => ({
      setQuantity(quantity: number) {
        while (self.numberOfEntries > Math.max(quantity, 0)) self.removeEntry()
        for (let missing = quantity - self.numberOfEntries; missing > 0; missing--) self.addEntry()
      },
    }))
    .actions((self) => ({
      /** The organiser has changed it. Its place in the list stays, so that nothing moves beneath a finger. */
      followOffer(offer: EntryCategoryOffer) {
        const { accountIsEligible, status } = self
        applySnapshot(self, { ...getSnapshot(self), ...offer, accountIsEligible, status })
        self.setQuantity(Math.min(self.numberOfEntries, self.maxEntryCount ?? Infinity))
      },
    }))
