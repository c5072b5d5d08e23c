import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export type CartTypeDto = "ticket" | "membership"

export const cancelPurchase =
  (reservation: { cartKey: string; type: CartTypeDto }) => async (client: HttpClient) => {
    return readOutcome(await client.put("/v3/purchase/cancel", reservation))
  }
