/*
 * Maps each scanner status to one description of its look, sound and vibration, so that these
 * can't drift apart. useScannerVariant reads the variant from it, and useScannerVibes the variant
 * and the vibration. The Record type makes the compiler ask for an entry when a status is added;
 * undefined there means no feedback.
 */
import type { IconName } from "@/components/icon/Icon"
import type { ScannerVariant } from "@/components/scanner/useQrScannerColors"
import type { StatusVariant } from "@/components/status/useStatusColors"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { ScannerStatus } from "@/models/ModelsIndex"
import type { vibrate } from "@/platform/vibration/vibrate"
import type { ReColor } from "@/theme/ThemeIndex"

type ScanOutcome = {
  /** Names the scanner's colours, and the sound. */
  variant: Exclude<ScannerVariant, "idle">
  vibration: Parameters<typeof vibrate>[0]
  icon: IconName
  color: ReColor
  statusVariant: StatusVariant
  /** An error has titles of its own. */
  titleTx?: TxKeyPath
}

const success: ScanOutcome = {
  variant: "success",
  vibration: [70],
  icon: "check-circle",
  color: "qrScannerSuccessFeedbackTitle",
  statusVariant: "success",
  titleTx: "ticket-scanner.ticket-details.title.success",
}
/**
 * Buzzes and pauses take turns, beginning and ending with a buzz: five entries give three buzzes,
 * against the single one of a success.
 */
const failure: ScanOutcome = {
  variant: "failure",
  vibration: [70, 35, 70, 35, 70],
  icon: "exclaimation-circle",
  color: "qrScannerFailureFeedbackTitle",
  statusVariant: "alert",
  titleTx: "ticket-scanner.ticket-details.title.failure",
}
/**
 * Borrows the vibration of failure, which must therefore be declared first. Touch alone doesn't
 * tell the two apart; sound and colour do.
 */
const error: ScanOutcome = {
  variant: "error",
  vibration: failure.vibration,
  icon: "exclamation-triangle",
  color: "qrScannerErrorFeedbackTitle",
  statusVariant: "warning",
}

/** How the scanner shows, sounds and feels what came of a scan; nothing while nothing has. */
export const scanOutcomes: Record<ScannerStatus, ScanOutcome | undefined> = {
  successfullyConsumed: success,
  alreadyConsumed: failure,
  refunded: failure,
  transferred: failure,
  consumeTicketError: error,
  consumeTicketIdle: undefined,
  consumeTicketPending: undefined,
  consumeTicketDone: undefined,
}
