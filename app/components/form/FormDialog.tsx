/*
 * Wraps the caller's fields in a dialog with a heading, a message, a submit button and a cancel
 * button. The owner runs the submission and reports its failure through hasFailed, which changes
 * the button's label and adds a toaster beside the dialog.
 */
import type { ReactNode } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { Button, type ButtonProps } from "@/components/button/Button"
import { Dialog } from "@/components/dialog/Dialog"
import { Text } from "@/components/text/Text"
import { Toaster } from "@/components/toaster/Toaster"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"

type FormDialogProps = {
  titleTx: TxKeyPath
  messageTx: TxKeyPath
  /** The fields. */
  children: ReactNode
  /**
   * After a failure only tx is replaced; the owner's onPress stays, so trying again runs the same
   * submission.
   */
  submitButton: ButtonProps
  /** Says so, and offers to try again. */
  hasFailed?: boolean
  /**
   * Called by the cancel button and by the dialog's own ways of dismissal alike.
   */
  onCancel: () => void
}

/** A short form in a dialog. */
export const FormDialog = ({
  titleTx,
  messageTx,
  children,
  submitButton,
  hasFailed = false,
  onCancel,
}: FormDialogProps) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <>
      <Dialog avoidKeyboard aria-label={translate(titleTx)} gap="contentMarginMd" onDismiss={onCancel}>
        <Text role="heading" tx={titleTx} variant="bodyLgBold" textAlign="center" />
        <Text tx={messageTx} textAlign="center" />
        {children}
        <Button {...submitButton} {...(hasFailed && { tx: "button.retry" })} />
        <Button tx="button.cancel" variant="tertiary" onPress={onCancel} />
      </Dialog>
      {hasFailed && (
        <Toaster variant="alert" tx="error.generic:one-line" modalHost="root" bottomInset={bottom} />
      )}
    </>
  )
}
