/*
 * Takes several offers off the saved ones, with their keys in the body.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const unsaveOffers = (offerKeys: string[]) => async (client: HttpClient) => {
  return readOutcome(await client.put("v5/offers/unsave", { offerKeys }))
}
