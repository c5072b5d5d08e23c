/**
 * Holds a table of venues under short names, each with a label and, where it has a spot on the
 * map, coordinates. The online one has null for both latitude and longitude, so a reader must
 * check before placing a pin.
 */
export type Place = {
  label: string
  latitude: number | null
  longitude: number | null
  description?: string
  link?: string
}

/**
 * satisfies checks each entry against Place but keeps the exact keys, so a misspelt name after
 * "places." fails to compile; an annotation with Record<string, Place> would let it through.
 */
export const places = {
  kajplats: {
    label: "Kajplats 7, Fyrisvalla",
    latitude: 59.8586,
    longitude: 17.6389,
    description: "Down the stairs by the bridge, then left. The lift is behind the bike shed.",
  },
  karhuset: { label: "Kårhuset, Fyrisvalla", latitude: 59.8509, longitude: 17.6277 },
  teatern: {
    label: "Gamla teatern, Fyrisvalla",
    latitude: 59.8601,
    longitude: 17.6412,
    description: "Doors open half an hour before.",
    link: "https://gamla-teatern.example/find-us",
  },
  verkstan: { label: "Verkstan, Teknologgatan 3", latitude: 59.8403, longitude: 17.6472 },
  campus: { label: "Campus lawn, Fyrisvalla", latitude: 59.8448, longitude: 17.6391 },
  kapellet: { label: "Gamla kapellet, Fyrisvalla", latitude: 59.8577, longitude: 17.6335 },
  online: {
    label: "Online",
    latitude: null,
    longitude: null,
    description: "The link works from ten minutes before the start.",
    link: "https://meet.kivo.example/fyris",
  },
  station: { label: "Fyrisvalla station, platform 2", latitude: 59.8583, longitude: 17.6467 },
  kedelhuset: { label: "Kedelhuset, Øresund", latitude: 55.6932, longitude: 12.5793 },
} satisfies Record<string, Place>
