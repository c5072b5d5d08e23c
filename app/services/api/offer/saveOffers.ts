/*
 * Saves several offers in one request, with their keys in the body.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const saveOffers = (offerKeys: string[]) => async (client: HttpClient) => {
  return readOutcome(await client.put("v5/offers/save", { offerKeys }))
}
