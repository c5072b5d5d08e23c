/*
 * Asks for one page of the feed, with the filter as the body and the sorting and paging as params.
 * The offers come back with their references and their places in the feed.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import type { CoordinatesDto } from "../value/coordinatesMapper"
import type { PartialOfferDto } from "./OfferDto"
import { offerListMapper } from "./offerListMapper"
import type { OfferLocationType } from "./offerLocationTypes"

export type OfferFilterDto = {
  locationType: OfferLocationType
  offerCategoryKeys: string[]
  userLocation: CoordinatesDto | null
}

export type OfferSortingDto = {
  orderBy: "newlyAdded" | "endingFirst" | "closest" | "companyName"
  sortOrder?: "desc"
}

type Page = OfferSortingDto & { filter: OfferFilterDto; offset: number; limit: number }

/** Fetches a page of the offer feed. */
export const getOffersByFilter =
  ({ filter, ...params }: Page) =>
  async (client: HttpClient) => {
    const response = await client.post<PartialOfferDto[]>("v5/offers/by-filter", filter, { params })
    // `receivedCount` is taken before mapping. At offset 20 the list starts at 21, since places
    // count from 1 and a start of 0 would mean no place.
    return readBody("POST v5/offers/by-filter", response, (dtos) => ({
      receivedCount: dtos.length,
      ...offerListMapper(dtos, params.offset + 1),
    }))
  }
