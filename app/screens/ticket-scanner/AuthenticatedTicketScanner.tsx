/*
 * Decides what a signed-in user gets: a scanner as administrator, one for the session id, or a
 * placeholder.
 */
import { useState } from "react"
import { observer } from "mobx-react-lite"
import { useActivity } from "@/hooks/data/DataHooksIndex"
import { InactivatedScannerContainer } from "./InactivatedScannerContainer"
import { TicketScannerContainer, type TicketScannerProps } from "./TicketScannerContainer"

export const AuthenticatedTicketScanner = observer(({ activityKey, sessionId }: TicketScannerProps) => {
  const { activity, loading, getActivityStatus } = useActivity(activityKey)
  // Later loads must not take the camera away.
  const [hasLoaded, setHasLoaded] = useState(!loading)
  // Set during the render. The check on hasLoaded makes this happen once, as nothing sets it back
  // to false.
  if (!loading && !hasLoaded) setHasLoaded(true)

  // Comes first and leaves out the session id, so an administrator scans on their own right even
  // with a link.
  if (activity?.accountIsAdministrator) return <TicketScannerContainer activityKey={activityKey} />
  if (!hasLoaded || !sessionId)
    return <InactivatedScannerContainer icon="ticket" tx="activity.placeholder" status={getActivityStatus} />
  return <TicketScannerContainer activityKey={activityKey} sessionId={sessionId} />
})
