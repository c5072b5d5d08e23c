/*
 * Maps questions of three types, picking the mapper by the type field. The single mappers are
 * exported because requestedInfoAnswerMapper builds on them, so a field added to one turns up in
 * questions and answers alike.
 */
import { assertUnreachable } from "@/utils/assertUnreachable"

import type { CurrencyDto } from "../value/CurrencyDto"
import {
  type CheckboxDto,
  type FreetextDto,
  type MultiChoiceDto,
  type RequestedInfoDto,
  RequestedInfoTypeDto,
} from "./RequestedInfoDto"

/**
 * Free text costs nothing, so the price is a constant 0 and no currency is needed.
 */
export const freetextMapper = ({ id, index, isRequired, question, type }: FreetextDto) => ({
  ...{ id, index, isRequired, question, type },
  priceIncrement: 0 as const,
})

/**
 * isRequired is fixed at false, so code that reads it can treat all three types the same way.
 */
export const checkboxMapper = (
  { id, index, priceIncrement, question, type }: CheckboxDto,
  currency: CurrencyDto | null,
) => ({ id, currency, index, isRequired: false as const, priceIncrement, question, type })

/**
 * The extra cost sits on each option and not on the question, so the currency is copied into each
 * option too. With options at 0 and 20, the second one adds 20.
 */
export const multiChoiceMapper = (
  { id, index, isRequired, options, question, type }: MultiChoiceDto,
  currency: CurrencyDto | null,
) => ({
  ...{ id, index, isRequired, question, type },
  options: options.map((option) => ({
    id: option.id,
    currency,
    index: option.index,
    label: option.label,
    priceIncrement: option.priceIncrement,
  })),
})

/** Maps a question to ticket buyers. The currency is that of its extra costs. */
export const requestedInfoMapper = (currency: CurrencyDto | null) => (dto: RequestedInfoDto) => {
  switch (dto.type) {
    case RequestedInfoTypeDto.FreeText:
      return freetextMapper(dto)
    case RequestedInfoTypeDto.Checkbox:
      return checkboxMapper(dto, currency)
    case RequestedInfoTypeDto.MultiChoice:
      return multiChoiceMapper(dto, currency)
    default:
      return assertUnreachable(dto)
  }
}
