import { toGenerator, types } from "mobx-state-tree"

import { type CartTypeDto, cancelPurchase } from "@/services/api/cart/cancelPurchase"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { withEnvironment } from "../helpers/withEnvironment"
import { CartSessionModel } from "./CartSessionModel"

/** Makes the model of one kind of cart. */
export const cartFactory = (name: string, cartTypeDto: CartTypeDto) =>
  types
    .model(name, {
      /** The route key of the checkout that owns the cart. */
      key: types.identifier,
      session: types.maybe(CartSessionModel),
    })
    .extend(withEnvironment)
    .views(() => ({
      get cartTypeDto() {
        return cartTypeDto
      },
    }))
    .actions((self) => ({
      /** Asks the server to give up the reservation. The cart itself stays as it is. */
      cancelPurchase: asyncAction(self, function* (): Flow {
        if (!self.session) return
        try {
          const request = cancelPurchase({ cartKey: self.session.cartKey, type: cartTypeDto })
          const result = yield* toGenerator(self.env.api.call(request))
          if (result.kind !== "ok") logger.apiError(result)
        } catch (error) {
          logger.error(error)
        }
      }),
    }))
