/*
 * Asks for the server's health under `SERVER_BASE_URL` instead of the client's own base. A status
 * other than "ok", or a missing one, becomes "not-ok".
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"

export const getSystemsStatus = async (client: HttpClient) => {
  const response = await client.get<{ status?: string }>(
    "internals/health",
    {},
    { baseURL: __ENV__.SERVER_BASE_URL },
  )
  return readBody("GET internals/health", response, ({ status }) => ({
    status: status === "ok" ? ("ok" as const) : ("not-ok" as const),
  }))
}
