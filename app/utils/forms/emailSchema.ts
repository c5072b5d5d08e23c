/*
 * Trims before checking, and translates a message only when a check fails.
 */
import { string } from "yup"
import { translate } from "@/i18n/I18nIndex"
import { required } from "./required"

export const emailSchema = string()
  .trim()
  .email(() => translate("error.invalid-email"))
  .required(required)
