/*
 * Fetches the public key for Stripe and gives either the key or a problem.
 */
import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

export const getStripePublicKey = async (client: HttpClient) => {
  const response = await client.get<{ publicStripeKey?: string }>("/v3/stripe/stripe-key")
  if (!response.ok) return getApiProblem(response)

  const stripePublicKey = response.data?.publicStripeKey
  // A successful answer with a missing or empty key counts as bad data, so "ok" always carries a
  // key.
  return stripePublicKey
    ? { kind: "ok" as const, stripePublicKey }
    : { kind: "bad-data" as const, error: new Error("publicStripeKey is undefined") }
}
