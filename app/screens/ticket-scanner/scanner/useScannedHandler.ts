import { useEffect, useState } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { TicketScannerProps } from "../TicketScannerContainer"

const COOLDOWN = 2500

/** Rests from the start of each scan until a while after its answer, as the code may still be in view. */
const useCooldown = () => {
  const { consumeTicketStatus } = useStores().ticketScannerService
  const [isCoolingDown, setIsCoolingDown] = useState(false)

  useEffect(() => {
    if (consumeTicketStatus === "pending") return setIsCoolingDown(true)
    const timer = setTimeout(() => setIsCoolingDown(false), COOLDOWN)
    return () => clearTimeout(timer)
  }, [consumeTicketStatus])

  return isCoolingDown
}

/** What becomes of a code that the camera reads; nothing while scans are ignored. */
export const useScannedHandler = ({ activityKey, sessionId }: TicketScannerProps) => {
  const service = useStores().ticketScannerService
  const isPaused = () =>
    service.consumeTicketStatus === "pending" || service.morvellsTicket?.undoingConsume === true

  if (useCooldown() || isPaused()) return undefined
  return ({ data }: { data: string }) => {
    // The camera may read the code again before this handler is taken away.
    if (!isPaused()) void service.consumeTicket(activityKey, data, sessionId)
  }
}
