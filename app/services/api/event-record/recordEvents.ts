import { getApiProblem } from "../getApiProblem"
import type { HttpClient, RequestConfig } from "../HttpClient"
import type { EventRecordDto } from "./EventRecordDto"

export const recordEvents =
  (events: EventRecordDto[]) => async (client: HttpClient, requestConfig?: RequestConfig) => {
    const response = await client.post("/v4/events", { events }, requestConfig)
    return response.ok ? ({ kind: "ok" } as const) : getApiProblem(response)
  }
