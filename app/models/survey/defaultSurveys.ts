/*
 * Lists the three surveys in the order they are asked, none presented yet, and files them under
 * their own keys, as a snapshot of a types.map of identified models requires.
 */
import { APP_SURVEY_KEY } from "./surveyKeys"

const surveys = [
  {
    key: "7a0c82ee-aead-4652-b18e-53a97eaa1419",
    index: 0,
    type: "binary",
    question: "Did you move for your studies?",
    status: "unpresented",
  },
  {
    key: "36ede2c2-4d46-40a3-aa71-58570ce712d4",
    index: 1,
    type: "binary",
    question: "Do you plan to move soon?",
    status: "unpresented",
  },
  {
    key: APP_SURVEY_KEY,
    index: 2,
    type: "rating",
    question: "Are you satisfied with Kivo?",
    status: "unpresented",
  },
] as const

export const defaultSurveys = Object.fromEntries(surveys.map((survey) => [survey.key, survey]))
