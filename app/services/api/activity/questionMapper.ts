/*
 * Maps a question, answered or not.
 */
import { dateMapper } from "../dateMapper"
import { requiredText } from "../requiredText"

export type QuestionDto = {
  answer: string | null
  answerUpdatedAt: number | null
  createdAt: number
  question: string
}

/**
 * Only createdAt goes through dateMapper. answerUpdatedAt stays a number, or null, as received.
 */
export const questionMapper = ({ answer, answerUpdatedAt, createdAt, question }: QuestionDto) => ({
  answer,
  answerUpdatedAt,
  createdAt: dateMapper(createdAt),
  question: requiredText(question, "question"),
})
