import { type SnapshotIn, types } from "mobx-state-tree"

/** The card or wallet that the buyer chose in the payment sheet. */
const PaymentMethodModel = types.model({
  /** A PNG as base64 text. */
  image: types.string,
  /** Such as the card's last digits. */
  label: types.string,
})

export type PaymentMethod = SnapshotIn<typeof PaymentMethodModel>

/** How far the payment sheet has come. */
export const PaymentStateModel = types.model({
  paymentSheetReady: false,
  paymentMethod: types.maybe(PaymentMethodModel),
  /** The end of the payment window. */
  paymentWillCancelAt: types.maybeNull(types.Date),
})
