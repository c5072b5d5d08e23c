import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"

/** Fetches the lowest build number that the server still accepts. */
export const getVersionBlocker = (platform: string) => async (client: HttpClient) => {
  const response = await client.get<{ buildNumber: number }>("/v1/version-blocker", { platform })
  return readBody("GET v1/version-blocker", response, ({ buildNumber }) => ({ buildNumber }))
}
