import { string } from "yup"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"

/** What somebody writes for others to read. */
export const messageSchema = (maxLength: number, tooLongTx: TxKeyPath) =>
  string()
    .trim()
    .max(maxLength, () => translate(tooLongTx))
    .required(() => translate("error.generic-required-form-field"))
