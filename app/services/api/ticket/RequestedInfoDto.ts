/**
 * Describes the questions put to ticket buyers, and their answers, as they are exchanged with the
 * server. `type` tells the three kinds apart: comparing it with one of these constants narrows a
 * question to the fields of its kind.
 */
export const RequestedInfoTypeDto = {
  Checkbox: "CHECKBOX",
  FreeText: "FREE_TEXT",
  MultiChoice: "MULTI_CHOICE",
} as const

type Types = typeof RequestedInfoTypeDto

type RequestedInfoBaseDto = { id: string; index: number; question: string }

/**
 * Each option has a `priceIncrement` of its own, whereas a checkbox has one for the whole
 * question.
 */
export type MultiChoiceOptionDto = { id: string; index: number; label: string; priceIncrement: number }

export type FreetextDto = RequestedInfoBaseDto & {
  type: Types["FreeText"]
  isRequired: boolean
}
/**
 * Has no `isRequired`, unlike the other two kinds.
 */
export type CheckboxDto = RequestedInfoBaseDto & {
  type: Types["Checkbox"]
  priceIncrement: number
}
export type MultiChoiceDto = RequestedInfoBaseDto & {
  type: Types["MultiChoice"]
  isRequired: boolean
  options: MultiChoiceOptionDto[]
}

/** A question to ticket buyers. */
export type RequestedInfoDto = FreetextDto | CheckboxDto | MultiChoiceDto

/** A question with a buyer's answer. */
export type RequestedInfoAnswerDto =
  | (FreetextDto & { answer: string })
  | (CheckboxDto & { isChecked: boolean })
  | (MultiChoiceDto & { selectedOption: MultiChoiceOptionDto })
