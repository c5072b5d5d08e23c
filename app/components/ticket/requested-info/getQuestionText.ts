/*
 * Adds a suffix to a question's text: the price for a checkbox that costs extra, or a translated
 * note for other questions that may be left out. A checkbox gets no such note, even when it isn't
 * required.
 */
import { translate } from "@/i18n/I18nIndex"
import type { RequestedInfo } from "@/models/ticket/RequestedInfoModel"
import { RequestedInfoType } from "@/models/ticket/RequestedInfoType"
import type { Currency } from "@/models/value/CurrencyModel"
import { getPriceLabel } from "@/models/value/getPriceLabel"

/** A question with what it costs to say yes, or that it needs no answer. */
export const getQuestionText = (requestedInfo: RequestedInfo, currency: Currency | null) => {
  const { question, isRequired } = requestedInfo
  if (requestedInfo.type === RequestedInfoType.CHECKBOX) {
    const { hasPriceIncrement, priceIncrement } = requestedInfo
    return hasPriceIncrement ? `${question} (+ ${getPriceLabel(priceIncrement, currency)})` : question
  }
  return isRequired ? question : `${question} (${translate("form:generic.optional-form-field-indicator")})`
}
