/*
 * Posts to the offer's consume path without a body and reads only whether it worked.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

/** Redeems an offer in a shop. */
export const consumeOffer = (offerKey: string) => async (client: HttpClient) => {
  return readOutcome(await client.post(`v5/offers/${pathSegment(offerKey)}/consume`))
}
