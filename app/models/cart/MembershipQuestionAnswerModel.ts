/*
 * Pairs a membership question with what was answered, and turns the pair into an API DTO. Each of
 * the three variants builds on its question model and adds a dto view, whose type field tells the
 * variants apart. Plain snapshots go into the union, which picks the variant that fits them.
 */
import { type SnapshotIn, types } from "mobx-state-tree"

import type { MembershipAnswerDto } from "@/services/api/membership/MembershipAnswerDto"

import {
  MembershipQuestionCheckboxModel,
  MembershipQuestionFreetextModel,
  MembershipQuestionMultichoiceModel,
  MembershipQuestionMultichoiceOptionModel,
} from "../membership/MembershipQuestionModel"

const FreetextAnswerModel = types
  .compose(
    "MembershipQuestionFreetextAnswer",
    MembershipQuestionFreetextModel,
    types.model({ answer: types.string }),
  )
  .views((self) => ({
    get dto(): MembershipAnswerDto {
      return { answer: self.answer, membershipFreetextQuestionKey: self.key, type: "freetext" }
    },
  }))

/**
 * The question itself already holds isChecked, so nothing has to be composed in, unlike for the
 * other two.
 */
const CheckboxAnswerModel = MembershipQuestionCheckboxModel.named("MembershipQuestionCheckboxAnswer").views(
  (self) => ({
    get dto(): MembershipAnswerDto {
      return { isChecked: self.isChecked, membershipCheckboxQuestionKey: self.key, type: "checkbox" }
    },
  }),
)

const MultichoiceAnswerModel = types
  .compose(
    "MembershipQuestionMultichoiceAnswer",
    MembershipQuestionMultichoiceModel,
    types.model({
      selectedOption: MembershipQuestionMultichoiceOptionModel.named(
        "MembershipQuestionMultichoiceOptionAnswer",
      ),
    }),
  )
  .views((self) => ({
    // Sends only the key of the chosen option, although the whole option is kept.
    get dto(): MembershipAnswerDto {
      return {
        membershipMultichoiceOptionKey: self.selectedOption.key,
        membershipMultichoiceQuestionKey: self.key,
        type: "multichoice",
      }
    },
  }))

/** A membership type's question with the student's answer. */
export const MembershipQuestionAnswerModel = types.union(
  FreetextAnswerModel,
  CheckboxAnswerModel,
  MultichoiceAnswerModel,
)

export type MembershipQuestionAnswerSnapshot = SnapshotIn<typeof MembershipQuestionAnswerModel>
