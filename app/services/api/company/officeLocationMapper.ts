/*
 * Brings offices into one shape, whether their key comes as `officeLocationKey` or as
 * `locationKey`.
 */
import { requiredText } from "../requiredText"
import { type CoordinatesDto, coordinatesMapper } from "../value/coordinatesMapper"

type PlaceDto = CoordinatesDto & { address: string; label: string | null }

export type OfficeLocationDto = PlaceDto & { officeLocationKey: string }

/** An office as offers have it. */
export type LocationDto = PlaceDto & { locationKey: string }

const placeMapper = (key: string, filtered: boolean, place: PlaceDto) => ({
  key: requiredText(key, "key"),
  address: place.address,
  coordinates: coordinatesMapper(place),
  filtered,
  label: place.label ?? null,
})

/**
 * `filtered` needs a call of its own: listMapper gives a mapper the position as its second
 * argument, which would otherwise be taken for the flag.
 */
export const officeLocationMapper =
  (filtered = false) =>
  (dto: OfficeLocationDto) =>
    placeMapper(dto.officeLocationKey, filtered, dto)

export const locationMapper =
  (filtered = false) =>
  (dto: LocationDto) =>
    placeMapper(dto.locationKey, filtered, dto)
