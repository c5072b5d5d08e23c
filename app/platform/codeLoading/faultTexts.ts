/*
 * Gives each reason why code doesn't load its text's translation key; `Record` demands a complete
 * list.
 */
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { CodeFault } from "./contract"

export const faultTexts: Record<CodeFault, TxKeyPath> = {
  connection: "error.connection.generic",
  renewing: "late-code.renewing",
  outdated: "late-code.outdated",
  missing: "late-code.missing",
}
