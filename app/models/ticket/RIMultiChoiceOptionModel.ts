/*
 * Describes one option of a multiple-choice question with its own price and label. Its id is a
 * plain string, not an identifier, so the same option may appear in a question and in many answers
 * within one tree.
 */
import { type Instance, types } from "mobx-state-tree"

import { CurrencyModel } from "../value/CurrencyModel"
import { getPriceIncrementLabel } from "./getPriceIncrementLabel"

export const RIMultiChoiceOptionModel = types
  .model("RIMultiChoiceOption", {
    id: types.string,
    currency: types.maybeNull(CurrencyModel),
    index: types.number,
    label: types.string,
    priceIncrement: types.number,
  })
  .views((self) => ({
    get priceIncrementLabel(): string {
      return getPriceIncrementLabel(self.priceIncrement, self.currency)
    },
  }))

export interface RIMultiChoiceOption extends Instance<typeof RIMultiChoiceOptionModel> {}
