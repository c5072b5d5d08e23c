/*
 * Asks the server for the payment provider's public key and keeps it as volatile state, outside
 * the snapshot. One flag keeps two requests from overlapping, and the other turns true once an
 * attempt has ended, whether or not it brought a key.
 */
import { toGenerator, types } from "mobx-state-tree"

import { getStripePublicKey } from "@/services/api/payment/getStripePublicKey"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { withEnvironment } from "../helpers/withEnvironment"

/** Holds the payment provider's public key, fetched anew in each run. */
export const PaymentServiceModel = types
  .model("PaymentService", { hasQueriedStripePublicKey: false })
  .volatile((): { stripePublicKey?: string; isAskingForKey: boolean } => ({
    stripePublicKey: undefined,
    isAskingForKey: false,
  }))
  .extend(withEnvironment)
  .actions((self) => ({
    getStripePublicKey: asyncAction(self, function* (): Flow {
      if (self.isAskingForKey) return
      self.isAskingForKey = true
      try {
        const result = yield* toGenerator(self.env.api.call(getStripePublicKey))
        if (result.kind === "ok") self.stripePublicKey = result.stripePublicKey
        else logger.apiError(result)
      } catch (error) {
        logger.error(error)
      }
      self.isAskingForKey = false
      // Set after a failure too, so a reader still has to check stripePublicKey, which then keeps
      // its earlier value.
      self.hasQueriedStripePublicKey = true
    }),
  }))
