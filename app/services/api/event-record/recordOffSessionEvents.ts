import { getApiProblem } from "../getApiProblem"
import type { HttpClient, RequestConfig } from "../HttpClient"
import type { EventRecordDto } from "./EventRecordDto"

export const recordOffSessionEvents =
  (events: EventRecordDto[], requestConfig?: RequestConfig) => async (client: HttpClient) => {
    const response = await client.post("/v4/events/off-session", { events }, requestConfig)
    return response.ok ? ({ kind: "ok" } as const) : getApiProblem(response)
  }
