/*
 * Joins the free-text, checkbox and multiple-choice questions into one union, so that a single
 * list can mix them, and derives the instance and snapshot types from it.
 */
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { RICheckboxModel } from "./RICheckboxModel"
import { RIFreetextModel } from "./RIFreetextModel"
import { RIMultiChoiceModel } from "./RIMultiChoiceModel"

/** A question that a buyer answers for each ticket. */
export const RequestedInfoModel = types.union(RIFreetextModel, RICheckboxModel, RIMultiChoiceModel)

export type RequestedInfo = Instance<typeof RequestedInfoModel>
export type RequestedInfoSnapshot = SnapshotIn<typeof RequestedInfoModel>
