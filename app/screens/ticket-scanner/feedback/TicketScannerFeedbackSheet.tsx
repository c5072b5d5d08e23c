import { useEffect, useRef, useState } from "react"
import { observer } from "mobx-react-lite"
import { Sheet, type SheetMethods } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { FeedbackBackdrop } from "./FeedbackBackdrop"
import { ScanFeedback } from "./ScanFeedback"

const CLOSED_POSITION = -1

/** The outcome of the last scan. The next scan closes it. */
export const TicketScannerFeedbackSheet = observer(() => {
  const service = useStores().ticketScannerService
  const { consumeTicketStatus, hideFeedbackSheet, morvellsTicket } = service
  const sheet = useRef<SheetMethods>(null)
  const [hasOverflow, setHasOverflow] = useState(false)

  useEffect(() => {
    if (consumeTicketStatus === "pending") sheet.current?.close()
  }, [consumeTicketStatus])

  if (hideFeedbackSheet) return null
  return (
    <Sheet
      // An answer may come while the sheet of the one before is closing.
      key={morvellsTicket?.sessionKey ?? "error"}
      ref={sheet}
      aria-label={translate("accessibility.scan")}
      safeBottom
      backdropComponent={FeedbackBackdrop}
      // Where there is more to scroll to, only the handle pulls the sheet down.
      enableContentPanningGesture={!hasOverflow}
      onAnimate={(_, to) => {
        if (to === CLOSED_POSITION) service.setShouldResetMorvellsTicket()
      }}
      onClose={() => service.resetMorvellsTicket()}
    >
      <ScanFeedback onOverflow={setHasOverflow} />
    </Sheet>
  )
})
