import type { ButtonProps } from "@/components/button/Button"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import type { DialogProps } from "./Dialog"

/** What the global dialog shows. */
export type DialogConfiguration = Omit<DialogProps, "children"> & {
  title?: string
  titleTx?: TxKeyPath
  titleTxOptions?: TxOptions
  message?: string
  messageTx?: TxKeyPath
  messageTxOptions?: TxOptions
  /** Each closes the dialog after its own action. */
  buttons?: ButtonProps[]
  showCancelButton?: boolean
}
