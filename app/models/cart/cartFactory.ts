import { type IAnyModelType, type Instance, types } from "mobx-state-tree"

import type { InitPurchaseDto, SumDto } from "@/services/api/cart/initPurchase"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { hasPassed } from "../helpers/hasPassed"
import type { Currency } from "../value/CurrencyModel"
import type { cartEntryCategoryFactory, EntryCategoryOffer } from "./cartEntryCategoryFactory"
import { CartPaymentModel } from "./CartPaymentModel"
import type { CancelToken, CartName } from "./CartPurchaseModel"
import { compareEntryCategories } from "./compareEntryCategories"
import { type DiscountCodeForm, DiscountCodeStoreModel } from "./DiscountCodeStoreModel"
import { getRelease, type Release } from "./getRelease"

/** What all kinds of entry category have in common. */
export type CartEntryCategory = Instance<ReturnType<typeof cartEntryCategoryFactory>>

/** A line of the order. Its amounts are for all units together. */
export type CartSummaryItem = {
  count: number
  currency: Currency | null
  discount: number
  grossPrice: number
  name: string
  priceIncrement: number
}

/** The server's word for a sale that has not begun. */
const TOO_EARLY = "102"
/** How often an automatic reservation is tried for which the server says that it's too early. */
const RELEASE_INTERVAL = 5 * Time.SECOND

/** How long before the release a buyer can ask for an automatic reservation. */
const AUTO_RESERVE_LEAD = 10 * Time.MINUTE

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** What a cart costs, in minor units, and why. */
type Costs = { calculatedSum: number; cartSummary: CartSummaryItem[] }

/** Makes the model of one kind of cart, for one visit to a checkout. */
export const cartFactory = <Category extends IAnyModelType>(name: CartName, entryCategoryModel: Category) => {
  type EntryCategory = Instance<Category> & CartEntryCategory

  return CartPaymentModel.named(name)
    .props({
      discountCodeStore: types.maybeNull(DiscountCodeStoreModel),
      /** By the keys of the ticket types or membership periods. */
      entryCategoryMap: types.map(entryCategoryModel),
    })
    .volatile(() => ({
      /** Of what was last ordered. */
      orderedCosts: undefined as Costs | undefined,
      /** The organiser has changed what the order costs, and the buyer hasn't ordered since. */
      hasNewSum: false,
    }))
    .views((self) => ({
      get entryCategories(): EntryCategory[] {
        return [...self.entryCategoryMap.values()] as EntryCategory[]
      },
      get entryCategoryCount(): number {
        return self.entryCategoryMap.size
      },
    }))
    .views((self) => ({
      get addedEntryCategories(): EntryCategory[] {
        return self.entryCategories.filter(({ hasBeenAdded }) => hasBeenAdded)
      },
      get entryCategoriesByStatusAndName(): EntryCategory[] {
        return [...self.entryCategories].sort(compareEntryCategories)
      },
    }))
    .views((self) => ({
      get currentCosts(): Costs {
        return {
          calculatedSum: sum(self.entryCategories.map((category) => category.netPriceAfterPriceIncrement)),
          cartSummary: self.addedEntryCategories.map((category) => ({
            count: category.numberOfEntries,
            currency: self.currency,
            discount: category.numberOfEntries * category.discountedAmount,
            grossPrice: category.numberOfEntries * category.listPrice,
            name: category.name,
            priceIncrement: category.priceIncrement,
          })),
        }
      },
    }))
    .views((self) => ({
      /** A membership, a discount code or a refresh that comes after the press no longer changes what is paid. */
      get costs(): Costs {
        const isShown = self.checkoutCompleted || (self.isBuying && !self.wasLeftWhilePaying)
        return (isShown && self.orderedCosts) || self.currentCosts
      },
    }))
    .views((self) => ({
      get calculatedSum(): number {
        return self.costs.calculatedSum
      },
      get cartSummary(): CartSummaryItem[] {
        return self.costs.cartSummary
      },
    }))
    .views((self) => ({
      get totalNumberOfEntries(): number {
        return sum(self.cartSummary.map(({ count }) => count))
      },
      get shouldProcessPayment(): boolean {
        return self.calculatedSum !== 0
      },
      get partialDtoPayload(): SumDto {
        const { calculatedSum, currency } = self
        return { calculatedSum, currency: calculatedSum === 0 ? null : currency }
      },
      /** When everything in the cart will be on sale. */
      get availability(): Release {
        return getRelease(self.addedEntryCategories.map(({ availability }) => availability))
      },
    }))
    .views((self) => ({
      get hasItems(): boolean {
        return self.totalNumberOfEntries > 0
      },
      get canAutoReserveTickets(): boolean {
        const release = self.availability.date?.getTime()
        return release !== undefined && hasPassed(release - AUTO_RESERVE_LEAD) && !hasPassed(release - 1)
      },
    }))
    .actions((self) => ({
      /** The buyer sees what they have ordered, whatever changes meanwhile. */
      keepCosts() {
        self.orderedCosts = self.currentCosts
        self.hasNewSum = false
      },
    }))
    .actions((self) => ({
      setWillAutoReserveTickets() {
        if (self.availability.date) self.willAutoReserveTicketsAt = self.availability.date
      },
      cancelAutoReserveTickets() {
        self.willAutoReserveTicketsAt = undefined
      },
      /** The release that `availability` tells has come. */
      setSelling() {
        const added: readonly unknown[] = self.addedEntryCategories
        for (const category of added as (CartEntryCategory & { setSelling?: () => void })[]) {
          if (category.availability.status === "pending") category.setSelling?.()
        }
      },
      /** By the server's clock, the release is yet to come. */
      awaitRelease() {
        const date = new Date(Date.now() + RELEASE_INTERVAL)
        for (const { availability } of self.addedEntryCategories)
          Object.assign(availability, { date, status: "pending" })
        self.willAutoReserveTicketsAt = date
      },
      applyDiscountCodes() {
        for (const discountCode of self.discountCodeStore?.discountCodeList ?? []) {
          for (const key of discountCode.productKeys) {
            const category = self.entryCategoryMap.get(key) as CartEntryCategory | undefined
            category?.addDiscountCode(discountCode)
          }
        }
      },
    }))
    .actions((self) => ({
      followOffer(offers: Record<string, EntryCategoryOffer>) {
        const { calculatedSum } = self
        for (const [key, offer] of Object.entries(offers)) {
          const category = self.entryCategoryMap.get(key) as CartEntryCategory | undefined
          if (category) category.followOffer(offer)
          else self.entryCategoryMap.set(key, offer)
        }
        self.applyDiscountCodes()
        if (self.calculatedSum !== calculatedSum) self.hasNewSum = true
        if (!self.hasItems) self.willAutoReserveTicketsAt = undefined
        else if (self.willAutoReserveTicketsAt) {
          self.willAutoReserveTicketsAt = self.availability.date ?? new Date()
        }
      },
      /** For each kind of cart to load anew what it sells. */
      loadOffer: (): Promise<unknown> => Promise.resolve(),
    }))
    .actions((self) => ({
      runPurchase: asyncAction(
        self,
        function* (purchase: InitPurchaseDto, hostName: string, token: CancelToken, pause?: number): Flow {
          const isAutomatic = self.willAutoReserveTicketsAt !== undefined
          const items = self.addedEntryCategories.map(({ key, name, numberOfEntries: count }) => ({
            ...{ key, name, count },
          }))
          if (!self.isBuying) self.keepCosts()
          yield self.placeOrder({ purchase, hostName, items }, token, pause)
          if (!self.isTurnedDown) return

          if (isAutomatic && self.purchaseError?.code === TOO_EARLY) {
            self.cancelCurrentPurchase()
            self.awaitRelease()
          }
          // What the server refuses may have changed: the cart follows, and waits for a release that is still to come.
          yield self.loadOffer()
          if (!self.isTurnedDown || self.availability.status !== "pending") return
          self.cancelCurrentPurchase()
          if (isAutomatic) self.setWillAutoReserveTickets()
        },
      ),
    }))
    .actions((self) => ({
      checkDiscountCode: asyncAction(self, function* (form: DiscountCodeForm): Flow {
        const { discountCodeStore, meta } = self
        if (!discountCodeStore) return

        const countBefore = discountCodeStore.discountCodes.size
        logger.recordUserAction("submit_add_discount_code", meta.hostKey)
        yield discountCodeStore.checkDiscountCode(form)
        if (discountCodeStore.discountCodes.size > countBefore) {
          logger.recordUserAction("add_discount_code", meta.hostKey)
        }
        self.applyDiscountCodes()
      }),
    }))
}
