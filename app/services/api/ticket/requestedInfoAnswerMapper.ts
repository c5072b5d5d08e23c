/*
 * Maps an answered question by handing the question to the mapper of its type and then adding what
 * the buyer gave: a text, a tick or a choice. The currency goes only to the two types that can
 * cost extra.
 */
import { assertUnreachable } from "@/utils/assertUnreachable"

import type { CurrencyDto } from "../value/CurrencyDto"
import { type RequestedInfoAnswerDto, RequestedInfoTypeDto } from "./RequestedInfoDto"
import { checkboxMapper, freetextMapper, multiChoiceMapper } from "./requestedInfoMapper"

/** Maps a question together with a buyer's answer. */
export const requestedInfoAnswerMapper = (currency: CurrencyDto | null) => (dto: RequestedInfoAnswerDto) => {
  switch (dto.type) {
    case RequestedInfoTypeDto.FreeText:
      return { ...freetextMapper(dto), answer: dto.answer }
    case RequestedInfoTypeDto.Checkbox:
      return { ...checkboxMapper(dto, currency), isChecked: dto.isChecked }
    case RequestedInfoTypeDto.MultiChoice:
      // Keeps just the id of the choice: its label and price are found among the mapped options.
      return { ...multiChoiceMapper(dto, currency), selectedOptionKey: dto.selectedOption.id }
    default:
      return assertUnreachable(dto)
  }
}
