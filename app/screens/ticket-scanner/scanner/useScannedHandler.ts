import { useEffect, useState } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { TicketScannerProps } from "../TicketScannerContainer"

const COOLDOWN = 2500

/** What becomes of a code that the camera reads; nothing while scans are ignored. */
export const useScannedHandler = ({ activityKey, sessionId }: TicketScannerProps) => {
  const service = useStores().ticketScannerService
  const isBusy = () =>
    service.consumeTicketStatus === "pending" || service.morvellsTicket?.undoingConsume === true

  // The code may still be in view after its answer, or after its ticket has been restored.
  const { consumeTicketStatus } = service
  const isPaused = isBusy()
  const [isCoolingDown, setIsCoolingDown] = useState(false)
  useEffect(() => {
    if (isPaused) return setIsCoolingDown(true)
    const timer = setTimeout(() => setIsCoolingDown(false), COOLDOWN)
    return () => clearTimeout(timer)
  }, [isPaused, consumeTicketStatus])

  if (isCoolingDown || isPaused) return undefined
  return ({ data }: { data: string }) => {
    // The camera may read the code again before this handler is taken away.
    if (!isBusy()) void service.consumeTicket(activityKey, data, sessionId)
  }
}
