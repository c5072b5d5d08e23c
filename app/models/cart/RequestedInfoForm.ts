import type { SnapshotOut } from "mobx-state-tree"

import { plainCopy } from "../helpers/plainCopy"
import type { RequestedInfoAnswerSnapshot } from "../ticket/RequestedInfoAnswerModel"
import type { RequestedInfoSnapshot } from "../ticket/RequestedInfoModel"
import { RequestedInfoType } from "../ticket/RequestedInfoType"
import type { RIMultiChoiceOptionModel } from "../ticket/RIMultiChoiceOptionModel"

export type RequestedInfoOption = SnapshotOut<typeof RIMultiChoiceOptionModel>

/** A question with what the buyer has filled in. */
export type RequestedInfoField = RequestedInfoSnapshot & {
  answer?: string
  isChecked?: boolean
  selectedOption?: RequestedInfoOption | null
}

/** By ticket type, question and number of the ticket. */
export type RequestedInfoForm = Record<string, Record<string, Record<string, RequestedInfoField>>>

/** The answer in a field, if it has one. An unticked box is one too. */
export const getRequestedInfoAnswer = (
  field: RequestedInfoField,
): RequestedInfoAnswerSnapshot | undefined => {
  const { selectedOption, answer, isChecked, ...question } = field
  const copy = plainCopy(question)
  switch (copy.type) {
    case RequestedInfoType.CHECKBOX:
      return { ...copy, isChecked: Boolean(isChecked) }
    case RequestedInfoType.FREE_TEXT:
      return answer?.trim() ? { ...copy, answer } : undefined
    case RequestedInfoType.MULTI_CHOICE:
      return selectedOption ? { ...copy, selectedOptionKey: selectedOption.id } : undefined
  }
}
