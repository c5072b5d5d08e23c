/*
 * Builds the request for the offers of one owner, in three steps: the kind of owner, then the page
 * wanted, then the client.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { CoordinatesDto } from "../value/coordinatesMapper"
import type { PartialOfferDto } from "./OfferDto"
import { offerListMapper } from "./offerListMapper"

type Params = { ownerKey: string; coordinates?: CoordinatesDto; offset: number; limit: number }

/** With the user's coordinates, the server can tell which offers are near. */
export const getOwnerOffers =
  (owners: "companies" | "departments", keyName: string) =>
  ({ ownerKey, coordinates, ...params }: Params) =>
  async (client: HttpClient) => {
    const path = `v5/${owners}/${pathSegment(ownerKey)}/offers`
    const response = await client.post<PartialOfferDto[]>(path, coordinates, { params })
    // `keyName` serves only this label; the path takes the real key. Without a start, the offers
    // get a `feedIndex` of 0.
    return readBody(`POST v5/${owners}/:${keyName}/offers`, response, (dtos) => offerListMapper(dtos))
  }
