/*
 * Makes surveys that answer to touch without a store: each call returns a fresh observable, so
 * surveys shown side by side don't share their answers.
 */
import { observable } from "mobx"
import type { UserBinarySurvey, UserRatingSurvey } from "@/models/ModelsIndex"
import { defaultSurveys } from "@/models/survey/defaultSurveys"

/**
 * Picks the first and the third survey by position, so the order of defaultSurveys matters here.
 */
const [move, , satisfaction] = Object.values(defaultSurveys)

export const sampleBinarySurvey = () => {
  const survey = observable({
    ...move,
    options: { "1": "🚚 Yes", "2": "🏠 No" },
    promt: true,
    submitAnswer: () => {
      survey.promt = false
    },
  })
  return survey as unknown as UserBinarySurvey
}

export const sampleRatingSurvey = (rating?: string) => {
  const survey = observable({
    ...satisfaction,
    rating,
    get promtRating(): boolean {
      return !survey.rating
    },
    get promtComment(): boolean {
      // Only the two lowest ratings ask for a comment. With "2" promtRating is false and this is
      // true, with "3" both are false, and without a rating only promtRating is true.
      return survey.rating === "1" || survey.rating === "2"
    },
    submitRating: (value: string) => {
      survey.rating = value
    },
  })
  return survey as unknown as UserRatingSurvey
}
