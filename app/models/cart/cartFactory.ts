import { applySnapshot, getSnapshot, type IAnyModelType, type Instance, types } from "mobx-state-tree"

import type { InitPurchaseDto, SumDto } from "@/services/api/cart/initPurchase"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { hasPassed } from "../helpers/hasPassed"
import type { Currency } from "../value/CurrencyModel"
import type { cartEntryCategoryFactory, EntryCategoryOffer } from "./cartEntryCategoryFactory"
import { CartPurchaseModel } from "./CartPurchaseModel"
import type { CartName } from "./CartReservationModel"
import { compareEntryCategories } from "./compareEntryCategories"
import { type DiscountCodeForm, DiscountCodeStoreModel } from "./DiscountCodeStoreModel"
import type { OrderSearch, OrderSender, Quantities } from "./createOrderSender"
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

/** How long before the release a buyer can ask for an automatic reservation. */
const AUTO_RESERVE_LEAD = 10 * Time.MINUTE

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** What a cart costs, in minor units, and why. */
type Order = { calculatedSum: number; cartSummary: CartSummaryItem[] }

/** Makes the model of one kind of cart, for one visit to a checkout. */
export const cartFactory = <Category extends IAnyModelType>(name: CartName, entryCategoryModel: Category) => {
  type EntryCategory = Instance<Category> & CartEntryCategory

  return CartPurchaseModel.named(name)
    .props({
      discountCodeStore: types.maybeNull(DiscountCodeStoreModel),
      /** By the keys of the ticket types or membership periods. */
      entryCategoryMap: types.map(entryCategoryModel),
    })
    .volatile((): { leftOrder?: object; keptOrder?: Order } => ({
      leftOrder: undefined,
      keptOrder: undefined,
    }))
    .volatile(() => ({
      /** The organiser has changed what the order costs, and the buyer hasn't ordered since. */
      hasNewSum: false,
    }))
    .views((self) => ({
      get entryCategories(): EntryCategory[] {
        return [...self.entryCategoryMap.values()] as EntryCategory[]
      },
      get isBuying(): boolean {
        return self.purchaseStatus === "pending" || self.purchaseStatus === "done"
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
      get currentOrder(): Order {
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
      get order(): Order {
        return (self.isBuying && !self.wasLeftWhilePaying && self.keptOrder) || self.currentOrder
      },
    }))
    .views((self) => ({
      get calculatedSum(): number {
        return self.order.calculatedSum
      },
      get cartSummary(): CartSummaryItem[] {
        return self.order.cartSummary
      },
    }))
    .views((self) => ({
      get totalNumberOfEntries(): number {
        return sum(self.addedEntryCategories.map(({ numberOfEntries }) => numberOfEntries))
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
    .actions((self) => {
      const { cancelCurrentPurchase, completeCheckout } = self
      const restoreOrder = () => {
        if (self.leftOrder) applySnapshot(self.entryCategoryMap, self.leftOrder)
      }

      // Whoever leaves while paying can choose anew in the steps before. The payment is still for what it was for.
      return {
        keepOrder() {
          self.keptOrder = self.currentOrder
          self.hasNewSum = false
        },
        cancelCurrentPurchase() {
          cancelCurrentPurchase()
          self.leftOrder = self.wasLeftWhilePaying
            ? (self.leftOrder ?? getSnapshot(self.entryCategoryMap))
            : undefined
        },
        completeCheckout() {
          restoreOrder()
          completeCheckout()
        },
        /** The buyer has come to the purchase, perhaps back to one that was left. */
        openPurchase() {
          restoreOrder()
          self.leftOrder = undefined
          self.wasLeftWhilePaying = false
          self.forgetLeftPaymentOutcome()
        },
      }
    })
    .actions((self) => ({
      /** For each kind of cart: looks whether the student has got what an order with a lost answer asked for. */
      findOrder: (): OrderSearch => async () => ({ kind: "ok", find: async () => undefined }),
    }))
    .actions((self) => ({
      sendOrder(order: InitPurchaseDto): ReturnType<OrderSender["send"]> {
        const quantities = self.entryCategories.map(({ key, numberOfEntries }) => [key, numberOfEntries])
        const sender = self.rootStore.cartStore.orderSenderOf(self.meta.hostKey)
        const run = self.purchaseRun
        const isLeft = () => Boolean(run?.isOver)
        return sender.send(order, Object.fromEntries(quantities) as Quantities, self.findOrder(), isLeft)
      },
      receiveOrder(quantities: Quantities) {
        self.entryCategories.forEach((category) => category.setQuantity(quantities[category.key] ?? 0))
        self.keepOrder()
        self.purchaseStatus = "done"
        self.completeCheckout()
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
    .actions((self) => {
      const { runPurchase } = self
      return {
        /** What the server refuses may have changed: the cart follows, and waits for a release that is still to come. */
        runPurchase: asyncAction(self, function* (...purchase: Parameters<typeof runPurchase>): Flow {
          const isAutomatic = self.willAutoReserveTicketsAt !== undefined
          yield runPurchase(...purchase)
          if (!self.isRefused) return

          yield self.loadOffer()
          if (!self.isRefused || self.availability.status !== "pending") return
          self.cancelCurrentPurchase()
          if (isAutomatic) self.setWillAutoReserveTickets()
        }),
      }
    })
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
