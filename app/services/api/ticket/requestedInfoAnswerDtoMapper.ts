/*
 * Builds the answer to send field by field, so that whatever else an answer carries at run time,
 * such as a currency on its options, stays behind. The type picks the branch, and each branch
 * copies just the fields of its kind.
 */
import { assertUnreachable } from "@/utils/assertUnreachable"

import {
  type MultiChoiceOptionDto,
  type RequestedInfoAnswerDto,
  RequestedInfoTypeDto,
} from "./RequestedInfoDto"

/**
 * Loosens the multiple choice answer for input: the options may be readonly and the chosen one may
 * still be undefined. The mapper returns the strict form, so it has to check.
 */
type MultiChoiceAnswer = Omit<
  Extract<RequestedInfoAnswerDto, { options: unknown }>,
  "options" | "selectedOption"
> & { options: readonly MultiChoiceOptionDto[]; selectedOption: MultiChoiceOptionDto | undefined }

type Answer = Exclude<RequestedInfoAnswerDto, { options: unknown }> | MultiChoiceAnswer

const optionDtoMapper = ({ id, index, label, priceIncrement }: MultiChoiceOptionDto) => ({
  id,
  index,
  label,
  priceIncrement,
})

/** Gives an answer the form in which a purchase sends it. */
export const requestedInfoAnswerDtoMapper = (answer: Answer): RequestedInfoAnswerDto => {
  switch (answer.type) {
    case RequestedInfoTypeDto.FreeText: {
      const { id, index, isRequired, question, type } = answer
      return { answer: answer.answer, id, index, isRequired, question, type }
    }
    case RequestedInfoTypeDto.Checkbox: {
      const { id, index, isChecked, priceIncrement, question, type } = answer
      return { id, index, isChecked, priceIncrement, question, type }
    }
    case RequestedInfoTypeDto.MultiChoice: {
      const { id, index, isRequired, question, selectedOption, type } = answer
      // From here on selectedOption is known to be set, as the return type demands. The check
      // doesn't look at isRequired, so it holds for optional questions too.
      if (!selectedOption) throw new Error("The answer names no option of its question")
      const options = answer.options.map(optionDtoMapper)
      return {
        id,
        index,
        isRequired,
        options,
        question,
        selectedOption: optionDtoMapper(selectedOption),
        type,
      }
    }
    default:
      return assertUnreachable(answer)
  }
}
