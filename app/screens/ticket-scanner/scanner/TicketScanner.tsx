/*
 * Wires the ticket scanner's hooks to the QrScanner component: what to do with a code, which
 * colours to show, and when to load.
 */
import { observer } from "mobx-react-lite"
import { QrScanner } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { TicketScannerProps } from "../TicketScannerContainer"
import { useScannerFaqItem } from "../useScannerFaqItem"
import { useScannedHandler } from "./useScannedHandler"
import { useScannerVariant } from "./useScannerVariant"
import { useScannerVibes } from "./useScannerVibes"

/**
 * The hooks read the stores while this component renders, so the observer is what redraws the
 * scanner when a scan's status changes.
 */
export const TicketScanner = observer((props: TicketScannerProps) => {
  const { consumeTicketStatus } = useStores().ticketScannerService
  useScannerVibes()

  return (
    <QrScanner
      flex={1}
      onScanned={useScannedHandler(props)}
      variant={useScannerVariant()}
      loading={consumeTicketStatus === "pending"}
      headerProps={{ rightItem: useScannerFaqItem() }}
    />
  )
})
