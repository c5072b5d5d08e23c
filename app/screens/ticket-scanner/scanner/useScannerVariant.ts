import { useStores } from "@/models/root-store/RootStoreIndex"

/** The scanner's colours, for a component that observes the stores. */
export const useScannerVariant = () => {
  const { consumeTicketStatus, morvellsTicket, status } = useStores().ticketScannerService
  const undoStatus = morvellsTicket?.undoConsumeStatus ?? "idle"
  if (consumeTicketStatus === "pending" || !["idle", "initiated"].includes(undoStatus)) return "idle"

  switch (status) {
    case "consumeTicketError":
      return "error"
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
