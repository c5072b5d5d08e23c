import { type CoordinatesDto, coordinatesMapper } from "../value/coordinatesMapper"

export type ActivityLocationDto = {
  coordinates?: CoordinatesDto | null
  description: string | null
  label: string
  link: string | null
}

export const activityLocationMapper = ({ coordinates, description, label, link }: ActivityLocationDto) => ({
  // A place without coordinates may come as one at latitude 0.
  coordinates: coordinates?.latitude ? coordinatesMapper(coordinates) : null,
  description,
  label,
  link,
})
