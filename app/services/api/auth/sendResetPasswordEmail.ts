import { getApiProblem } from "../getApiProblem"
import type { HttpClient, RequestConfig } from "../HttpClient"

export const sendResetPasswordEmail =
  (body: { email: string; redirectUrl: string }) => async (client: HttpClient, config?: RequestConfig) => {
    const response = await client.post("v1/reset-password", body, config)
    return response.ok ? { kind: "ok" as const } : getApiProblem(response)
  }
