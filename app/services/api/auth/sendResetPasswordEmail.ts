/*
 * Asks the server to mail a link for a new password, and passes the caller's request config
 * through.
 */
import type { HttpClient, RequestConfig } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const sendResetPasswordEmail =
  (body: { email: string; redirectUrl: string }) => async (client: HttpClient, config?: RequestConfig) => {
    return readOutcome(await client.post("v1/reset-password", body, config))
  }
