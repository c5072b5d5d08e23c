/*
 * Sends a batch of event records in one post, which is held back while the server is under heavy
 * load.
 */
import type { HttpClient, RequestConfig } from "../HttpClient"
import type { EventRecordDto } from "./EventRecordDto"
import { readOutcome } from "../readOutcome"

export const recordEvents =
  (events: EventRecordDto[]) => async (client: HttpClient, requestConfig?: RequestConfig) => {
    return readOutcome(await client.post("/v4/events", { events }, requestConfig))
  }
