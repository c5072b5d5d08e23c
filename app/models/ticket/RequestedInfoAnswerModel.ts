import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { RICheckboxAnswerModel } from "./RICheckboxModel"
import { RIFreetextAnswerModel } from "./RIFreetextModel"
import { RIMultiChoiceAnswerModel } from "./RIMultiChoiceModel"

/** A question with a buyer's answer, so that it can be shown by itself. */
export const RequestedInfoAnswerModel = types.union(
  RIFreetextAnswerModel,
  RICheckboxAnswerModel,
  RIMultiChoiceAnswerModel,
)

export type RequestedInfoAnswer = Instance<typeof RequestedInfoAnswerModel>
export type RequestedInfoAnswerSnapshot = SnapshotIn<typeof RequestedInfoAnswerModel>
