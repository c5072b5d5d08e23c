/*
 * Lists the states of a user's survey; any other string fails the type.
 */
import { types } from "mobx-state-tree"

export const UserSurveyStatusModel = types.enumeration("UserSurveyStatus", [
  "unpresented",
  "unseen",
  "seen",
  "dismissed",
  "initiated",
  "completed",
])

export type UserSurveyStatus = typeof UserSurveyStatusModel.Type
