/*
 * Describes a question answered in free text, and the same question with its answer.
 */
import { types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"

import { requestedInfoFields } from "./requestedInfoFields"
import { RequestedInfoType } from "./RequestedInfoType"

export const RIFreetextModel = types
  .model("RIFreetext", {
    ...requestedInfoFields,
    isRequired: types.boolean,
    priceIncrement: types.literal(0),
    type: types.literal(RequestedInfoType.FREE_TEXT),
  })
  .views(() => ({
    // priceIncrement can be nothing but 0 here, so the label is fixed and needs neither amount nor
    // currency.
    get priceIncrementLabel(): string {
      return translate("ticket.free:label")
    },
  }))

export const RIFreetextAnswerModel = types.compose(
  "RIFreetextAnswer",
  RIFreetextModel,
  types.model({ answer: types.string }),
)
