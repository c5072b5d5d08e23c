/*
 * Mounts the camera scanner together with its feedback sheet and undo dialogs, but only in the
 * container whose visit is current. Each container takes an id of its own, registers it with the
 * scanner service on gaining focus, and renders the scanner while the service names that id.
 */
import { useCallback, useId } from "react"
import { useFocusEffect } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { TicketScannerFeedbackSheet } from "./feedback/TicketScannerFeedbackSheet"
import { UndoConsumeDialog } from "./feedback/UndoConsumeDialog"
import { UndoConsumeSuccessFeedback } from "./feedback/UndoConsumeSuccessFeedback"
import { TicketScanner } from "./scanner/TicketScanner"

/** Without a session id, scans run on the user's own right. */
export type TicketScannerProps = AnyParamList["ticketScanner"]

export const TicketScannerContainer = observer((props: TicketScannerProps) => {
  const { ticketScannerService } = useStores()
  const visitor = useId()
  // Without useCallback, every render would start the visit again. What startVisit returns goes to
  // useFocusEffect, which runs a returned function on losing focus.
  useFocusEffect(useCallback(() => ticketScannerService.startVisit(visitor), [ticketScannerService, visitor]))

  return (
    <Screen backgroundColor="qrScannerBackdrop">
      {/* A scanner beneath another would answer to the other's scans too. */}
      {ticketScannerService.visitor === visitor && (
        <>
          <TicketScanner {...props} />
          <TicketScannerFeedbackSheet />
          <UndoConsumeDialog />
          <UndoConsumeSuccessFeedback />
        </>
      )}
    </Screen>
  )
})
