/*
 * Sends event records without a bearer token, as the path is an open endpoint; unlike in
 * recordEvents, the configuration comes with the events.
 */
import type { HttpClient, RequestConfig } from "../HttpClient"
import type { EventRecordDto } from "./EventRecordDto"
import { readOutcome } from "../readOutcome"

export const recordOffSessionEvents =
  (events: EventRecordDto[], requestConfig?: RequestConfig) => async (client: HttpClient) => {
    return readOutcome(await client.post("/v4/events/off-session", { events }, requestConfig))
  }
