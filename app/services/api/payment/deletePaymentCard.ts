/*
 * Deletes one stored card by its key and reads only the outcome of the answer.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const deletePaymentCard = (cardKey: string) => async (client: HttpClient) =>
  readOutcome(await client.delete(`/v3/stripe/cards/card/${pathSegment(cardKey)}`))
