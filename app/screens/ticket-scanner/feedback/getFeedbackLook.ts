/*
 * Picks the icon, colour and status variant for a scanner status. Whatever is neither
 * "consumeTicketError" nor "successfullyConsumed" gets the failure look, idle and pending statuses
 * included.
 */
import type { ScannerStatus } from "@/models/ModelsIndex"

const error = {
  icon: "exclamation-triangle",
  color: "qrScannerErrorFeedbackTitle",
  statusVariant: "warning",
} as const
const success = {
  icon: "check-circle",
  color: "qrScannerSuccessFeedbackTitle",
  statusVariant: "success",
} as const
const failure = {
  icon: "exclaimation-circle",
  color: "qrScannerFailureFeedbackTitle",
  statusVariant: "alert",
} as const

export const getFeedbackLook = (status: ScannerStatus) => {
  if (status === "consumeTicketError") return error
  return status === "successfullyConsumed" ? success : failure
}
