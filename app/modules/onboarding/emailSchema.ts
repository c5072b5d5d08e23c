/*
 * Trims before it checks, and translates a message when validation asks for it.
 */
import { string } from "yup"
import { translate } from "@/i18n/I18nIndex"

export const emailSchema = string()
  .trim()
  .email(() => translate("error.invalid-email"))
  .required(() => translate("error.value-is-required"))
