/** Street maps for browsers, in Leaflet's form: `{z}`, `{x}`, `{y}`, and if need be `{s}` and `{r}`. */
export const MAP_TILES_URL =
  process.env.EXPO_PUBLIC_MAP_TILES_URL || "https://tile.openstreetmap.org/{z}/{x}/{y}.png"

/** Whom the map names as its source, as HTML. */
export const MAP_TILES_ATTRIBUTION =
  process.env.EXPO_PUBLIC_MAP_TILES_ATTRIBUTION ||
  '<a href="https://www.openstreetmap.org/copyright" target="_blank" rel="noopener">© OpenStreetMap</a>'
