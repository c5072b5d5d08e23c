import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { guarded } from "../readBody"
import { type ZyrNodeDto, zyrNodeMapper } from "./zyrNodeMapper"

/** Fetches the nodes below one, or the countries. */
export const getZyrNodes =
  ({ parentKey }: { parentKey?: string }) =>
  async (client: HttpClient) => {
    const query = parentKey ? { parentKey } : undefined
    const response = await client.get<ZyrNodeDto[]>("/v3/org-nodes/by-parent", query)
    if (!response.ok) return getApiProblem(response)

    return guarded("GET v3/org-nodes/by-parent", response, (dtos) => ({
      zyrNodes: listMapper(zyrNodeMapper(), dtos),
    }))
  }
