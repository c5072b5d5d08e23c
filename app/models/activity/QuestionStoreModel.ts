import { types } from "mobx-state-tree"

import { QuestionModel } from "./QuestionModel"

/** The questions about one activity. */
export const QuestionStoreModel = types.model("QuestionStore", {
  activityKey: types.string,
  questions: types.array(QuestionModel),
})
