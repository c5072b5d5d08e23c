import { types } from "mobx-state-tree"

import { MembershipPeriodModel } from "./MembershipPeriodModel"
import { MembershipQuestionModel } from "./MembershipQuestionModel"
import { MembershipTypeTypeModel } from "./MembershipTypeTypeModel"
import { RequiredMembershipTypesModel } from "./RequiredMembershipTypesModel"
import { UserMembershipPeriodModel } from "./UserMembershipPeriodModel"

export const MembershipTypeDetailsModel = types.model("MembershipTypeDetails", {
  description: types.string,
  /** The periods on sale. */
  periods: types.maybeNull(types.map(MembershipPeriodModel)),
  questions: types.maybeNull(types.array(MembershipQuestionModel)),
  type: MembershipTypeTypeModel,
  /** The student's own periods. */
  userPeriods: types.maybeNull(types.map(UserMembershipPeriodModel)),
  _requiredMembershipTypes: types.maybeNull(RequiredMembershipTypesModel),
})
