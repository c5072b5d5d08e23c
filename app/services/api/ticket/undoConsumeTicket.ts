import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"
import { scanConfig, type ScanRequest } from "./ScanRequest"

/** Makes a consumed ticket valid again. */
export const undoConsumeTicket = (scan: ScanRequest) => async (client: HttpClient) =>
  readOutcome(
    await client.put(
      `/v3/activities/${pathSegment(scan.activityKey)}/undo-consume-ticket`,
      { ticketPurchaseKey: scan.ticketKey },
      scanConfig(scan),
    ),
  )
