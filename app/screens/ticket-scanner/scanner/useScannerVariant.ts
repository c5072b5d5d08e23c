import { useStores } from "@/models/root-store/RootStoreIndex"

/** The scanner's colours, for a component that observes the stores. */
export const useScannerVariant = () => {
  const { consumeTicketStatus, morvellsTicket, status } = useStores().ticketScannerService
  const undoStatus = morvellsTicket?.undoConsumeStatus ?? "idle"
  if (consumeTicketStatus === "pending" || !["idle", "initiated"].includes(undoStatus)) return "idle"
  // The ticket of the scan before may be held until its sheet has closed.
  if (consumeTicketStatus === "error") return "error"

  switch (status) {
    case "successfullyConsumed":
      return "success"
    case "alreadyConsumed":
    case "refunded":
    case "transferred":
      return "failure"
    default:
      return "idle"
  }
}
