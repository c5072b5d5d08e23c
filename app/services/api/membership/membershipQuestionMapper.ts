/*
 * Turns the questions of a membership type into form state, with the student's previous answer
 * filled in. The records carry no type field, so the kind is read from which key property is
 * present. The mapper of that kind then renames its key to `key` and adds the `type` that later
 * code can switch on.
 */
import { sortByIndex } from "@/utils/sortByIndex"

import {
  MEMBERSHIP_QUESTION_CHECKBOX_TYPE,
  MEMBERSHIP_QUESTION_FREETEXT_TYPE,
  MEMBERSHIP_QUESTION_MULTICHOICE_TYPE,
} from "./membershipQuestionTypes"

type QuestionBaseDto = { index: number; isRequired: boolean; question: string }

type CheckboxDto = QuestionBaseDto & {
  membershipCheckboxQuestionKey: string
  previousAnswer?: boolean | null
}

type FreetextDto = QuestionBaseDto & {
  membershipFreetextQuestionKey: string
  previousAnswer?: string | null
}

type MultichoiceOptionDto = { membershipMultichoiceOptionKey: string; index: number; label: string }

type MultichoiceDto = QuestionBaseDto & {
  membershipMultichoiceQuestionKey: string
  options: MultichoiceOptionDto[]
  /** The key of the option that the student chose. */
  previousAnswer?: string | null
}

export type MembershipQuestionDto = CheckboxDto | FreetextDto | MultichoiceDto

/**
 * Tests for the property and not its value, so the guard holds even where the key is empty or
 * null.
 */
export const isMembershipCheckboxQuestionDto = (dto: object): dto is CheckboxDto =>
  "membershipCheckboxQuestionKey" in dto

export const isMembershipFreetextQuestionDto = (dto: object): dto is FreetextDto =>
  "membershipFreetextQuestionKey" in dto

export const isMembershipMultichoiceQuestionDto = (dto: object): dto is MultichoiceDto =>
  "membershipMultichoiceQuestionKey" in dto

const baseMapper = ({ index, isRequired, question }: QuestionBaseDto) => ({ index, isRequired, question })

/**
 * A checkbox has no unanswered state here: a missing or null previous answer becomes false, the
 * same as a box left unticked.
 */
const checkboxMapper = (dto: CheckboxDto) => ({
  ...baseMapper(dto),
  key: dto.membershipCheckboxQuestionKey,
  isChecked: dto.previousAnswer ?? false,
  type: MEMBERSHIP_QUESTION_CHECKBOX_TYPE,
})

/**
 * Null becomes undefined, so "not answered" has a single form; an empty string is kept, as ??
 * replaces null and undefined alone.
 */
const freetextMapper = (dto: FreetextDto) => ({
  ...baseMapper(dto),
  key: dto.membershipFreetextQuestionKey,
  answer: dto.previousAnswer ?? undefined,
  type: MEMBERSHIP_QUESTION_FREETEXT_TYPE,
})

const multichoiceOptionMapper = ({ membershipMultichoiceOptionKey, index, label }: MultichoiceOptionDto) => ({
  key: membershipMultichoiceOptionKey,
  index,
  label,
})

/**
 * selectedOption is the very object from `options`, not a copy. It is undefined when there was no
 * previous answer or when the chosen option is gone from the list.
 */
const multichoiceMapper = (dto: MultichoiceDto) => {
  const options = dto.options.map(multichoiceOptionMapper).sort(sortByIndex)
  return {
    ...baseMapper(dto),
    key: dto.membershipMultichoiceQuestionKey,
    options,
    selectedOption: options.find(({ key }) => key === dto.previousAnswer),
    type: MEMBERSHIP_QUESTION_MULTICHOICE_TYPE,
  }
}

/** A question of an unknown kind fails: without it, the student couldn't apply. */
export const membershipQuestionMapper = (dto: MembershipQuestionDto) => {
  // The order matters for a record with more than one of the keys: the first match wins, so
  // checkbox comes before freetext.
  if (isMembershipCheckboxQuestionDto(dto)) return checkboxMapper(dto)
  if (isMembershipFreetextQuestionDto(dto)) return freetextMapper(dto)
  if (isMembershipMultichoiceQuestionDto(dto)) return multichoiceMapper(dto)
  throw new Error("A membership question is of no known kind")
}
