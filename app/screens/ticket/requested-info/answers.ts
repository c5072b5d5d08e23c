import { getSnapshot } from "mobx-state-tree"
import type { RequestedInfoField, RequestedInfoForm } from "@/models/cart/RequestedInfoForm"
import type { RequestedInfoListItem } from "@/models/cart/TicketEntryCategoryModel"
import type { RequestedInfoAnswer } from "@/models/ticket/RequestedInfoAnswerModel"

type Answer = Pick<RequestedInfoField, "answer" | "isChecked" | "selectedOption">

/** What the buyer has filled in, by ticket type, question and number of the ticket. */
export type Answers = Record<string, Record<string, Record<string, Answer>>>

/** Gives each ticket a field for each question that it has to answer. */
const mapFields = <Field>(
  list: readonly RequestedInfoListItem[],
  getField: (item: RequestedInfoListItem, index: number) => Field,
) => {
  const fields: Record<string, Record<string, Record<string, Field>>> = {}
  for (const item of list) {
    const questions = (fields[item.ticketType.key] ??= {})
    questions[item.requestedInfo.id] = Object.fromEntries(
      item.ticketEntries.map((_, index) => [index, getField(item, index)]),
    )
  }
  return fields
}

const toField = (answer: RequestedInfoAnswer | undefined): Answer => {
  if (!answer) return { answer: "", isChecked: false, selectedOption: null }
  if ("isChecked" in answer) return { isChecked: answer.isChecked }
  if ("answer" in answer) return { answer: answer.answer }
  return { selectedOption: answer.selectedOption ? getSnapshot(answer.selectedOption) : null }
}

/** The answers that the cart's tickets have already. */
export const getStoredAnswers = (list: readonly RequestedInfoListItem[]): Answers =>
  mapFields(list, ({ requestedInfo, ticketEntries }, index) =>
    toField(ticketEntries[index]?.requestedInfoAnswers.get(requestedInfo.id)),
  )

/** Puts the answers to the questions as they stand now: the organiser may have changed them since the form opened. */
export const toRequestedInfoForm = (
  list: readonly RequestedInfoListItem[],
  answers: Answers,
): RequestedInfoForm =>
  mapFields(list, ({ requestedInfo, ticketType }, index) => ({
    ...getSnapshot(requestedInfo),
    ...answers[ticketType.key]?.[requestedInfo.id]?.[index],
  })) as RequestedInfoForm
