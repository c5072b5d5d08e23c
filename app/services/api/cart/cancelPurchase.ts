import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

export type CartTypeDto = "ticket" | "membership"

export const cancelPurchase =
  (reservation: { cartKey: string; type: CartTypeDto }) => async (client: HttpClient) => {
    const response = await client.put("/v3/purchase/cancel", reservation)
    return response.ok ? { kind: "ok" as const } : getApiProblem(response)
  }
