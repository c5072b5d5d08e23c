/*
 * Picks the scanner's entry by account and session id. Anyone with an account goes through the
 * activity check, with or without a session id; a visitor without an account gets the scanner only
 * with one, and otherwise sees the unauthorised message. Leaving the screen resets the scanner
 * service.
 */
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { AuthenticatedTicketScanner } from "./AuthenticatedTicketScanner"
import { InactivatedScannerContainer } from "./InactivatedScannerContainer"
import { TicketScannerContainer } from "./TicketScannerContainer"

type TicketScannerScreenProps = { route: { params: AnyParamList["ticketScanner"] } }

/** Who may scan: organisers on their own right, and whoever was sent the link of a scan session. */
export const TicketScannerScreen = observer(({ route }: TicketScannerScreenProps) => {
  const { activityKey, sessionId } = route.params
  const { accountService, ticketScannerService } = useStores()
  // Blur covers another screen taking the focus, remove the closing of this one.
  useNavigationEvents(["blur", "remove"], () => ticketScannerService.resetScanner())
  useViewLogger("ticket_scanner", activityKey, {}, [activityKey, sessionId])

  // Checked before the session id, so that an administrator with a link isn't limited to its
  // session.
  if (accountService.hasAccount)
    return <AuthenticatedTicketScanner activityKey={activityKey} sessionId={sessionId} />
  if (sessionId) return <TicketScannerContainer activityKey={activityKey} sessionId={sessionId} />
  return <InactivatedScannerContainer icon="x-circle" tx="ticket-scanner.unauthorized.message" />
})
