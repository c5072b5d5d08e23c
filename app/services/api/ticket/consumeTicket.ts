/*
 * Redeems a ticket for one activity with a PUT and maps the ticket that comes back. The scan
 * supplies the path, the body and the session header, and is handed to the mapper as well.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type MorvellsTicketDto, morvellsTicketMapper } from "./morvellsTicketMapper"
import { scanConfig, type ScanRequest } from "./ScanRequest"

/** Lets the holder of a scanned ticket in, if the server agrees. */
export const consumeTicket = (scan: ScanRequest) => async (client: HttpClient) => {
  // Without a session `scanConfig` gives undefined, and no header is added.
  const response = await client.put<MorvellsTicketDto>(
    `/v3/activities/${pathSegment(scan.activityKey)}/consume-ticket`,
    { ticketPurchaseKey: scan.ticketKey },
    scanConfig(scan),
  )
  return readBody("PUT v3/activities/consume-ticket", response, (dto) => ({
    morvellsTicket: morvellsTicketMapper(dto, scan),
  }))
}
