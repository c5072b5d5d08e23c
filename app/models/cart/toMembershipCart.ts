import type { SnapshotIn } from "mobx-state-tree"

import type { MembershipType } from "../membership/MembershipTypeModel"
import { copyMembershipAnswers } from "./isMembershipQuestionAnswer"
import type { MembershipCartModel } from "./MembershipCartModel"

/** The periods on sale or, with an application that asks for some, those: they are in the cart from the start. */
const getEntryCategories = (membershipType: MembershipType) => {
  const accountIsEligible = !membershipType.requiresAdditionalMemberships
  const requestedPeriods = membershipType.application?.details?.requestedMembershipPeriodList
  if (requestedPeriods?.length) {
    return requestedPeriods.map(({ key, name, price }) => ({
      key,
      membershipPeriod: key,
      accountIsEligible,
      listPrice: price,
      name,
      status: "selling" as const,
      entries: [{}],
    }))
  }
  return membershipType.periodList.map(({ key, name, listPrice, status }) => ({
    key,
    membershipPeriod: key,
    accountIsEligible,
    listPrice,
    name,
    status,
  }))
}

/** Whoever completes an application starts with the answers given in it. */
const getApplicationForm = ({ application, details }: MembershipType) =>
  application?.status === "awaiting_completion" ? copyMembershipAnswers(details?.questions ?? []) : []

/** A cart for the periods of a membership type. */
export const toMembershipCart = (
  key: string,
  membershipType: MembershipType,
): SnapshotIn<typeof MembershipCartModel> => ({
  key,
  membershipType: membershipType.key,
  meta: { hostKey: membershipType.key },
  currency: membershipType.department?.details?.currency ?? null,
  entryCategoryMap: Object.fromEntries(
    getEntryCategories(membershipType).map((category) => [category.key, category]),
  ),
  applicationForm: getApplicationForm(membershipType),
})
