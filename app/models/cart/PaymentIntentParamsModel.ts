import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

/** What the payment sheet needs for one payment. Holds secrets: keep it out of snapshots and logs. */
export const PaymentIntentParamsModel = types.model("PaymentIntentParams", {
  stripeCustomerId: types.string,
  stripeCustomerEphemeralKey: types.string,
  paymentIntentClientSecret: types.string,
})

export interface PaymentIntentParams extends Instance<typeof PaymentIntentParamsModel> {}
export type PaymentIntentParamsSnapshot = SnapshotIn<typeof PaymentIntentParamsModel>
