import type { HttpClient, RequestConfig } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export type EmailVerificationDto = {
  email: string | null
  /** The login method that the address belongs to. */
  provider: string | null
  /** Where the mail's confirmation page leads back to. */
  redirectUrl: string | null
  requireStudentEmailDomain: boolean
}

export const sendEmailVerificationEmail =
  (body: EmailVerificationDto) => async (client: HttpClient, config?: RequestConfig) => {
    return readOutcome(await client.post("v1/verify-email-address", body, config))
  }
