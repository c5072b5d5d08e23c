/*
 * Turns the code of a failed scan into the translation keys of a title and a message. A missing or
 * unlisted code gets the generic pair.
 */
import type { TxKeyPath } from "@/i18n/I18nIndex"

type ScanErrorTexts = { titleTx: TxKeyPath; messageTx: TxKeyPath }

const errorTexts = (name: "error.invalid-qr-code" | "error.wrong-event" | "error.generic" | "unauthorized") =>
  ({ titleTx: `ticket-scanner.${name}.title`, messageTx: `ticket-scanner.${name}.message` }) as const

const generic = errorTexts("error.generic")

/**
 * The `undefined` in the value type reminds callers that a lookup can miss.
 */
const textsByCode: Record<string, ScanErrorTexts | undefined> = {
  "0": errorTexts("error.invalid-qr-code"),
  "1": errorTexts("error.wrong-event"),
  "401": errorTexts("unauthorized"),
}

/** Says why a scan failed, by the code of its error. */
export const scanErrorTexts = (code: string | undefined): ScanErrorTexts =>
  (code !== undefined && textsByCode[code]) || generic
