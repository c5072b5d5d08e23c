import type { FullOffer } from "@/models/ModelsIndex"

/** Runs the action for students who may use the offer. The others learn what they lack. */
export const runIfEligible = (offer: FullOffer, action: () => void) => {
  const { accountIsEligible, isVerifiedForOffer } = offer.details
  if (accountIsEligible) action()
  else if (!isVerifiedForOffer) offer.setShowVerifyStudentDialog(true)
  else offer.setShowMissingMembershipDialog(true)
}
