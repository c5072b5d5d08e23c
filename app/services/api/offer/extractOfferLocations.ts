import { locationMapper } from "../company/officeLocationMapper"
import { listMapper } from "../listMapper"
import type { PartialOfferDto } from "./OfferDto"

type WithLocations = Pick<PartialOfferDto, "locations">

/** The places of one offer or of several. What can't be read of one offer costs the others nothing. */
export const extractOfferLocations = (offers: WithLocations | readonly WithLocations[], filtered = false) =>
  listMapper(
    ({ locations }) => listMapper(locationMapper(filtered), locations ?? []),
    [offers].flat() as WithLocations[],
  ).flat()
