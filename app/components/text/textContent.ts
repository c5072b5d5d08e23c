import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"

/** A text given by its translation key, or literally. */
export type TextContent = { tx?: TxKeyPath; txOptions?: TxOptions; text?: string }
