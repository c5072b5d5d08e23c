import { useEffect } from "react"
import { Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { TicketScannerFeedbackSheet } from "./feedback/TicketScannerFeedbackSheet"
import { UndoConsumeDialog } from "./feedback/UndoConsumeDialog"
import { UndoConsumeSuccessFeedback } from "./feedback/UndoConsumeSuccessFeedback"
import { TicketScanner } from "./scanner/TicketScanner"

/** Without a session id, scans run on the user's own right. */
export type TicketScannerProps = AnyParamList["ticketScanner"]

export const TicketScannerContainer = (props: TicketScannerProps) => {
  const { ticketScannerService } = useStores()
  useEffect(() => () => ticketScannerService.endVisit(), [ticketScannerService])

  return (
    <Screen backgroundColor="qrScannerBackdrop">
      <TicketScanner {...props} />
      <TicketScannerFeedbackSheet />
      <UndoConsumeDialog />
      <UndoConsumeSuccessFeedback />
    </Screen>
  )
}
