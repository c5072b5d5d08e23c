import { type Instance, types } from "mobx-state-tree"

/** A card that the payment provider keeps for the user. */
export const PaymentCardModel = types.model("PaymentCard", {
  key: types.identifier,
  /** The brand, as the server names it. */
  cardProvider: types.string,
  lastFourDigits: types.string,
})

export interface PaymentCard extends Instance<typeof PaymentCardModel> {}
