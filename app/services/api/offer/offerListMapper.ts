import { listMapper } from "../listMapper"
import { extractOfferLocations } from "./extractOfferLocations"
import { extractOfferOwners } from "./extractOfferOwners"
import type { PartialOfferDto } from "./OfferDto"
import { partialOfferMapper } from "./offerMapper"

/** What offers refer to. Their own places come before their owners' offices. */
export const offerReferencesMapper = (dtos: PartialOfferDto[]) => {
  const { companies, officeLocations, departments } = extractOfferOwners(dtos)
  return { companies, departments, locations: [...extractOfferLocations(dtos), ...officeLocations] }
}

/** The offers of a list with all that they refer to. `start` is that of `partialOfferMapper`. */
export const offerListMapper = (dtos: PartialOfferDto[], start = 0) => ({
  offers: listMapper(partialOfferMapper(start), dtos),
  ...offerReferencesMapper(dtos),
})
