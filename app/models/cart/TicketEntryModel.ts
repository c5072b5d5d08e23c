/*
 * Holds one ticket's answers and derives from them the extra price and the data sent with the
 * order. Both go through `currentAnswers`, so an answer whose question is gone is neither charged
 * nor sent. `followQuestions` brings the stored answers in line when the offer changes.
 */
import { getParent, getSnapshot, type Instance, types } from "mobx-state-tree"

import { requestedInfoAnswerDtoMapper } from "@/services/api/ticket/requestedInfoAnswerDtoMapper"

import {
  type RequestedInfoAnswer,
  RequestedInfoAnswerModel,
  type RequestedInfoAnswerSnapshot,
} from "../ticket/RequestedInfoAnswerModel"
import type { RequestedInfo } from "../ticket/RequestedInfoModel"
import type { TicketType } from "../ticket/TicketTypeModel"

/**
 * An unticked answer with an increment of 500 adds 0; answers without `isChecked` count in full.
 */
const getPriceIncrement = (answer: RequestedInfoAnswer) =>
  "isChecked" in answer && !answer.isChecked ? 0 : answer.priceIncrement

/** One ticket in a cart. */
export const TicketEntryModel = types
  .model("TicketEntry", {
    /** By the questions' ids. */
    requestedInfoAnswers: types.map(RequestedInfoAnswerModel),
  })
  .views((self) => ({
    /** Those that the ticket type still asks for: its organiser may take a question away at any time. */
    get currentAnswers(): RequestedInfoAnswer[] {
      // Two levels up, past the `entries` array, is the category. `getParent` throws if the entry
      // isn't held that deep.
      const { ticketType } = getParent<{ ticketType?: TicketType }>(self, 2)
      const answers = [...self.requestedInfoAnswers.values()]
      if (!ticketType) return answers
      return answers.filter((answer) => ticketType.requestedInfo?.some(({ id }) => id === answer.id))
    },
  }))
  .views((self) => ({
    get priceIncrement(): number {
      return self.currentAnswers.reduce((sum, answer) => sum + getPriceIncrement(answer), 0)
    },
    get requestedTicketDto() {
      return { requestedInfoAnswers: self.currentAnswers.map(requestedInfoAnswerDtoMapper) }
    },
  }))
  .actions((self) => ({
    setRequestedInfoAnswer(answer: RequestedInfoAnswerSnapshot) {
      self.requestedInfoAnswers.set(answer.id, answer)
    },
    removeRequestedInfoAnswer(id: string) {
      self.requestedInfoAnswers.delete(id)
    },
  }))
  .actions((self) => ({
    /** Gives the answers the questions' new words and prices. What can't be chosen any more has to be chosen anew. */
    followQuestions(questions: readonly RequestedInfo[]) {
      // Iterates over a copy, since the loop replaces and deletes entries of the map.
      for (const answer of [...self.requestedInfoAnswers.values()]) {
        const question = questions.find(({ id }) => id === answer.id)
        // The answer stays stored and counts again if its question returns.
        if (!question) continue

        const isPossible =
          question.type === answer.type &&
          (!("selectedOptionKey" in answer) ||
            ("options" in question && question.options.some(({ id }) => id === answer.selectedOptionKey)))
        if (isPossible) {
          // The question is spread last, so its values win for shared fields, while fields that
          // only the answer has stay.
          self.setRequestedInfoAnswer({ ...getSnapshot(answer), ...getSnapshot(question) } as typeof answer)
        } else self.removeRequestedInfoAnswer(answer.id)
      }
    },
  }))

export interface TicketEntry extends Instance<typeof TicketEntryModel> {}
