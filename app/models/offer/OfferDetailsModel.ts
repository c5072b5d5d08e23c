/*
 * Holds what only the full record of an offer tells and decides whether the student may use it.
 * The way to redeem is one of two models, chosen by its `type`. Eligibility joins two separate
 * checks, the verification as a student and the memberships.
 */
import { type Instance, types } from "mobx-state-tree"

import { withAccount } from "../helpers/withAccount"
import { RequiredMembershipsModel } from "../ticket/RequiredMembershipsModel"
import { ContactDetailsModel } from "../value/ContactDetailsModel"
import { ConsumableOfferDetailsModel } from "./ConsumableOfferDetailsModel"
import { OnlineOfferDetailsModel } from "./OnlineOfferDetailsModel"

const isConsumable = (method?: { type: string }) => method?.type === "consumable"

export const OfferDetailsModel = types
  .model("OfferDetails", {
    contactDetails: ContactDetailsModel,
    consumeMethod: types.union(
      {
        // Whatever isn't "consumable", even a missing method, is handed to the online model.
        dispatcher: (method) =>
          isConsumable(method) ? ConsumableOfferDetailsModel : OnlineOfferDetailsModel,
      },
      OnlineOfferDetailsModel,
      ConsumableOfferDetailsModel,
    ),
    isDisabled: types.boolean,
    requiredMemberships: types.maybeNull(RequiredMembershipsModel),
    requiresStudentVerification: types.boolean,
  })
  .extend(withAccount)
  .views((self) => ({
    get isVerifiedForOffer(): boolean {
      // Without an account or a workspace the student counts as not verified, which matters only
      // if the offer asks for it.
      return (
        !self.requiresStudentVerification || Boolean(self.account?.studentAppWorkspace?.isVerifiedStudent)
      )
    },
    get requiresMissingMembership(): boolean {
      // Null means that no membership is asked for, so nothing can be missing.
      return self.requiredMemberships ? !self.requiredMemberships.accountIsEligible : false
    },
  }))
  .views((self) => ({
    get accountIsEligible(): boolean {
      return self.isVerifiedForOffer && !self.requiresMissingMembership
    },
  }))

export interface OfferDetails extends Instance<typeof OfferDetailsModel> {}
