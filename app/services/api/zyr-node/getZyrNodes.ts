/*
 * Lists the nodes under a parent key, or asks without a query when there is none.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type ZyrNodeDto, zyrNodeMapper } from "./zyrNodeMapper"

/** Fetches the nodes below one, or the countries. */
export const getZyrNodes =
  ({ parentKey }: { parentKey?: string }) =>
  async (client: HttpClient) => {
    // An empty key counts as none.
    const query = parentKey ? { parentKey } : undefined
    const response = await client.get<ZyrNodeDto[]>("/v3/org-nodes/by-parent", query)
    // The mapper gets no key here: a node that names no parent falls back to `ROOT_NODE`, even
    // below a given `parentKey`.
    return readBody("GET v3/org-nodes/by-parent", response, (dtos) => ({
      zyrNodes: listMapper(zyrNodeMapper(), dtos),
    }))
  }
