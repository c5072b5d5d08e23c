/*
 * Turns the answers that a buyer sends into those kept with a ticket, and tells what each adds to
 * the price. Every result is the shop's question plus the buyer's choice, so `priceOfAnswer` finds
 * the shop's own increments in it.
 */
import type { TicketAnswer } from "../data/tickets"
import type { TicketQuestion } from "../data/ticketTypes"
import { InvalidOrder } from "./prices"

export type SentAnswer = {
  id: string
  type: TicketQuestion["type"]
  answer?: string
  isChecked?: boolean
  selectedOption?: { id: string }
}

/** The buyer's answers beside the questions as the shop knows them: what they cost isn't for the buyer to say. */
export const readAnswers = (questions: TicketQuestion[], sent: SentAnswer[]): TicketAnswer[] => {
  if (
    !sent.every(({ id, type }) => questions.some((question) => question.id === id && question.type === type))
  )
    throw new InvalidOrder("An answer belongs to no question")

  // Going through the questions rather than the sent answers keeps the shop's order and lets only
  // the first of two answers to one question count.
  return questions.flatMap((question): TicketAnswer[] => {
    const given = sent.find(({ id }) => id === question.id)
    if (question.type === "CHECKBOX") {
      return given ? [{ ...question, isChecked: given.isChecked ?? false }] : []
    }
    // A blank text counts as no answer and falls through to the `isRequired` check.
    if (question.type === "FREE_TEXT" && given?.answer?.trim()) return [{ ...question, answer: given.answer }]
    if (question.type === "MULTI_CHOICE" && given?.selectedOption) {
      const selectedOption = question.options.find(({ id }) => id === given.selectedOption?.id)
      if (!selectedOption) throw new InvalidOrder(`"${question.question}" has no such option`)
      return [{ ...question, selectedOption }]
    }
    if (question.isRequired) throw new InvalidOrder(`"${question.question}" needs an answer`)
    return []
  })
}

/**
 * Free text and unticked checkboxes cost nothing.
 */
export const priceOfAnswer = (answer: TicketAnswer) => {
  if (answer.type === "MULTI_CHOICE") return answer.selectedOption.priceIncrement
  return answer.type === "CHECKBOX" && answer.isChecked ? answer.priceIncrement : 0
}
