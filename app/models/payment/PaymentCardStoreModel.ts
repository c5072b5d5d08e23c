import { toGenerator, types } from "mobx-state-tree"

import { deletePaymentCard } from "@/services/api/payment/deletePaymentCard"
import { getPaymentCards } from "@/services/api/payment/getPaymentCards"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { type PaymentCard, PaymentCardModel } from "./PaymentCardModel"

/** The user's saved cards, the latest first. They are added in the payment sheet. */
export const PaymentCardStoreModel = types
  .model("PaymentCardStore", { paymentCards: types.array(PaymentCardModel) })
  .volatile(status("getPaymentCards"))
  .volatile(() => ({ deletedKeys: new Set<string>() }))
  .extend(withEnvironment)
  .views((self) => ({
    get hasCards(): boolean {
      return self.paymentCards.length > 0
    },
  }))
  .actions((self) => ({
    getPaymentCards: asyncAction(self, function* () {
      const outcome = yield* runRequest(self, "getPaymentCards", getPaymentCards, ({ paymentCards }) => {
        // A list that was asked for earlier still has the cards that have been deleted since.
        self.paymentCards.replace(paymentCards.filter(({ key }) => !self.deletedKeys.has(key)) as never)
      })
      if (outcome === "error") self.paymentCards.clear()
      return outcome
    }),
    /** Tells whether the card is gone. One that could still be charged stays in view. */
    deletePaymentCard: asyncAction(self, function* ({ key }: PaymentCard): Flow<boolean> {
      try {
        const result = yield* toGenerator(self.env.api.call(deletePaymentCard(key)))
        if (result.kind === "ok") logger._record("delete_payment_card")
        else logger.apiError(result)

        const isGone = result.kind === "ok" || result.kind === "not-found"
        if (isGone) {
          self.deletedKeys.add(key)
          self.paymentCards.replace(self.paymentCards.filter((card) => card.key !== key))
        }
        return isGone
      } catch (error) {
        logger.error(error)
        return false
      }
    }),
  }))
