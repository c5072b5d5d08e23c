import { WINDOW_WIDTH } from "./layout"

/** The zoom level from which markers show their labels. */
export const DEFAULT_ZOOM_LEVEL = 12

/** Degrees of longitude that the window spans at about the default zoom level. */
export const DEFAULT_LAT_LNG_DELTA = (WINDOW_WIDTH * 45) / 65536 - 0.01

/** Where maps open while the user's position is unknown. */
export const CENTER_OF_SWEDEN = { latitude: 63, longitude: 17.5319665 }

/** Where maps open that are given no region. */
export const DEFAULT_REGION = { ...CENTER_OF_SWEDEN, latitudeDelta: 17, longitudeDelta: 17 }
