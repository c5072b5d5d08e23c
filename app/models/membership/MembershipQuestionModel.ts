/*
 * Models the questions of a membership form as free text, checkbox or multiple choice. The three
 * share some properties and differ in where the answer is kept. Their literal types let the union
 * choose the model for a snapshot, and let TypeScript narrow a question by its type.
 */
import { type Instance, type SnapshotOut, types } from "mobx-state-tree"

import {
  MEMBERSHIP_QUESTION_CHECKBOX_TYPE,
  MEMBERSHIP_QUESTION_FREETEXT_TYPE,
  MEMBERSHIP_QUESTION_MULTICHOICE_TYPE,
} from "@/services/api/membership/membershipQuestionTypes"

/**
 * Spread into the three question models, so a change here reaches all of them.
 */
const question = {
  key: types.string,
  /** Its place in the form. */
  index: types.number,
  question: types.string,
}

/**
 * The answer may be undefined even where isRequired is true; the model doesn't enforce it.
 */
export const MembershipQuestionFreetextModel = types.model("MembershipQuestionFreetext", {
  ...question,
  answer: types.maybe(types.string),
  isRequired: types.boolean,
  type: types.literal(MEMBERSHIP_QUESTION_FREETEXT_TYPE),
})

export const MembershipQuestionCheckboxModel = types.model("MembershipQuestionCheckbox", {
  ...question,
  isChecked: types.boolean,
  isRequired: types.boolean,
  type: types.literal(MEMBERSHIP_QUESTION_CHECKBOX_TYPE),
})

/**
 * The key is a plain string rather than an identifier, because a chosen option stands in the tree
 * twice, and mobx-state-tree refuses two nodes of one type with the same identifier.
 */
export const MembershipQuestionMultichoiceOptionModel = types.model("MembershipQuestionMultichoiceOption", {
  key: types.string,
  index: types.number,
  label: types.string,
})

export const MembershipQuestionMultichoiceModel = types.model("MembershipQuestionMultichoice", {
  ...question,
  isRequired: types.boolean,
  options: types.array(MembershipQuestionMultichoiceOptionModel),
  /** A copy of one of the options. */
  selectedOption: types.maybe(MembershipQuestionMultichoiceOptionModel),
  type: types.literal(MEMBERSHIP_QUESTION_MULTICHOICE_TYPE),
})

/** What a membership type asks, with the student's answer. */
export const MembershipQuestionModel = types.union(
  MembershipQuestionFreetextModel,
  MembershipQuestionCheckboxModel,
  MembershipQuestionMultichoiceModel,
)

export type MembershipQuestion = Instance<typeof MembershipQuestionModel>
export type MembershipQuestionSnapshot = SnapshotOut<typeof MembershipQuestionModel>
