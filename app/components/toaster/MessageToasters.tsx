/*
 * Shows one toaster while an edit has failed and another while a report is done. The statuses
 * alone decide what is drawn, so a toaster goes away through the reset function that it gets as
 * onDismiss.
 */
import { observer } from "mobx-react-lite"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { Toaster } from "./Toaster"

const TIMEOUT = 5000

type MessageToastersProps = {
  /** A post or a comment. */
  message: {
    editStatus: OperationStatus
    flagStatus: OperationStatus
    /**
     * Has to move editStatus away from "error", or the toaster stays.
     */
    resetEditStatus: () => void
    resetFlagStatus: () => void
  }
  editErrorTx: TxKeyPath
  toasterHost: string
}

/** Answers a failed edit and a report. */
export const MessageToasters = observer(({ message, editErrorTx, toasterHost }: MessageToastersProps) => (
  <>
    {message.editStatus === "error" && (
      <Toaster
        variant="alert"
        tx={editErrorTx}
        modalHost={toasterHost}
        timeout={TIMEOUT}
        onDismiss={message.resetEditStatus}
      />
    )}
    {message.flagStatus === "done" && (
      <Toaster
        tx="generic.report-content-success:toaster"
        modalHost={toasterHost}
        timeout={TIMEOUT}
        onDismiss={message.resetFlagStatus}
      />
    )}
  </>
))
