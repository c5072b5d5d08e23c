/*
 * Describes a question with several options, and the same question with the option a buyer chose.
 * The price belongs to the options, so the answer looks up its selected option and derives
 * increment, currency and label from it.
 */
import { types } from "mobx-state-tree"

import { sortByIndex } from "@/utils/sortByIndex"

import type { Currency } from "../value/CurrencyModel"
import { requestedInfoFields } from "./requestedInfoFields"
import { RequestedInfoType } from "./RequestedInfoType"
import { type RIMultiChoiceOption, RIMultiChoiceOptionModel } from "./RIMultiChoiceOptionModel"

export const RIMultiChoiceModel = types
  .model("RIMultiChoice", {
    ...requestedInfoFields,
    isRequired: types.boolean,
    options: types.array(RIMultiChoiceOptionModel),
    type: types.literal(RequestedInfoType.MULTI_CHOICE),
  })
  .views((self) => ({
    get hasPriceIncrement(): boolean {
      // One option with a price other than 0 is enough.
      return self.options.some(({ priceIncrement }) => priceIncrement !== 0)
    },
    get optionsByIndex(): RIMultiChoiceOption[] {
      // Sorts a copy, because sort works in place and a view must not change the model's array.
      return [...self.options].sort(sortByIndex)
    },
  }))

/** An answer that names no option of its question costs nothing. */
export const RIMultiChoiceAnswerModel = types
  .compose("RIMultiChoiceAnswer", RIMultiChoiceModel, types.model({ selectedOptionKey: types.string }))
  .views((self) => ({
    get selectedOption(): RIMultiChoiceOption | undefined {
      // With options "a" and "b", the key "c" finds nothing; the increment is then 0, the currency
      // null and the label undefined.
      return self.options.find(({ id }) => id === self.selectedOptionKey)
    },
  }))
  .views((self) => ({
    get priceIncrement(): number {
      return self.selectedOption?.priceIncrement ?? 0
    },
    get currency(): Currency | null {
      return self.selectedOption?.currency ?? null
    },
    get priceIncrementLabel(): string | undefined {
      return self.selectedOption?.priceIncrementLabel
    },
  }))
