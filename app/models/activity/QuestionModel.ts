/*
 * Describes a question and its answer, which may be null, as may the answer's date.
 */
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

/** What somebody asked the organiser. */
export const QuestionModel = types.model("Question", {
  answer: types.maybeNull(types.string),
  answerUpdatedAt: types.maybeNull(types.Date),
  createdAt: types.Date,
  question: types.string,
})

export interface Question extends Instance<typeof QuestionModel> {}
/**
 * Dates may be given as Date objects or as timestamps.
 */
export type QuestionSnapshot = SnapshotIn<typeof QuestionModel>
