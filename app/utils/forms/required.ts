import { translate } from "@/i18n/I18nIndex"

/** The message of a field that mustn't stay empty. */
export const required = () => translate("error.value-is-required")
