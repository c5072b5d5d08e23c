import { useStores } from "@/models/root-store/RootStoreIndex"
import { scanOutcomes } from "../scanOutcomes"

/** The scanner's colours, for a component that observes the stores. */
export const useScannerVariant = () => {
  const { consumeTicketStatus, morvellsTicket, status } = useStores().ticketScannerService
  const undoStatus = morvellsTicket?.undoConsumeStatus ?? "idle"
  if (consumeTicketStatus === "pending" || !["idle", "initiated"].includes(undoStatus)) return "idle"
  // The ticket of the scan before may be held until its sheet has closed.
  if (consumeTicketStatus === "error") return "error"
  return scanOutcomes[status]?.variant ?? "idle"
}
