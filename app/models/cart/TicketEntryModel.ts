import { type Instance, types } from "mobx-state-tree"

import { requestedInfoAnswerDtoMapper } from "@/services/api/ticket/requestedInfoAnswerDtoMapper"

import {
  type RequestedInfoAnswer,
  RequestedInfoAnswerModel,
  type RequestedInfoAnswerSnapshot,
} from "../ticket/RequestedInfoAnswerModel"

const getPriceIncrement = (answer: RequestedInfoAnswer) =>
  "isChecked" in answer && !answer.isChecked ? 0 : answer.priceIncrement

/** One ticket in a cart. */
export const TicketEntryModel = types
  .model("TicketEntry", {
    /** By the questions' ids. */
    requestedInfoAnswers: types.map(RequestedInfoAnswerModel),
  })
  .views((self) => ({
    get priceIncrement(): number {
      return [...self.requestedInfoAnswers.values()].reduce(
        (sum, answer) => sum + getPriceIncrement(answer),
        0,
      )
    },
    get requestedTicketDto() {
      return {
        requestedInfoAnswers: [...self.requestedInfoAnswers.values()].map(requestedInfoAnswerDtoMapper),
      }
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

export interface TicketEntry extends Instance<typeof TicketEntryModel> {}
