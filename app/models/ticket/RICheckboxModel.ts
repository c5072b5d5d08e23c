/*
 * Describes a checkbox question, which may carry a price but can never be required, and the same
 * question together with a buyer's answer.
 */
import { types } from "mobx-state-tree"

import { CurrencyModel } from "../value/CurrencyModel"
import { getPriceIncrementLabel } from "./getPriceIncrementLabel"
import { requestedInfoFields } from "./requestedInfoFields"
import { RequestedInfoType } from "./RequestedInfoType"

export const RICheckboxModel = types
  .model("RICheckbox", {
    ...requestedInfoFields,
    currency: types.maybeNull(CurrencyModel),
    isRequired: types.literal(false),
    priceIncrement: types.number,
    type: types.literal(RequestedInfoType.CHECKBOX),
  })
  .views((self) => ({
    get priceIncrementLabel(): string {
      return getPriceIncrementLabel(self.priceIncrement, self.currency)
    },
    get hasPriceIncrement(): boolean {
      // A negative increment, such as a discount, counts as well.
      return self.priceIncrement !== 0
    },
  }))

/**
 * Composing keeps the question's fields and views, so an answer can tell its own price label.
 */
export const RICheckboxAnswerModel = types.compose(
  "RICheckboxAnswer",
  RICheckboxModel,
  types.model({ isChecked: types.boolean }),
)
