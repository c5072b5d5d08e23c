/*
 * Fetches the offers that the user has saved, without paging. They have no place in the feed, so
 * their `feedIndex` is 0.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import type { PartialOfferDto } from "./OfferDto"
import { offerListMapper } from "./offerListMapper"

export const getSavedOffers = async (client: HttpClient) => {
  const response = await client.get<PartialOfferDto[]>("v5/offers/saved")
  return readBody("GET v5/offers/saved", response, (dtos) => offerListMapper(dtos))
}
