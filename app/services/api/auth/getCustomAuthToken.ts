import type { HttpClient, RequestConfig } from "../HttpClient"
import { readBody } from "../readBody"

/** Fetches a token that signs the student in to the web dashboard. */
export const getCustomAuthToken = async (client: HttpClient, config?: RequestConfig) => {
  const response = await client.get<{ token: string }>("/v1/token", undefined, config)
  return readBody("GET auth/v1/token", response, ({ token }) => {
    if (typeof token !== "string" || !token) throw new Error("The reply has no token")
    return { token }
  })
}
