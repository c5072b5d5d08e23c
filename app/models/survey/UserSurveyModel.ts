/*
 * Joins both kinds of survey into one type; the literal in their type field tells which model a
 * snapshot belongs to.
 */
import { types } from "mobx-state-tree"

import { type UserBinarySurvey, UserBinarySurveyModel } from "./UserBinarySurveyModel"
import { type UserRatingSurvey, UserRatingSurveyModel } from "./UserRatingSurveyModel"

/** A short question in the home feed. */
export const UserSurveyModel = types.union(UserRatingSurveyModel, UserBinarySurveyModel)

export type UserSurvey = UserRatingSurvey | UserBinarySurvey
