export type Position = { latitude: number; longitude: number }

export type LocationPermission = "granted" | "denied" | "undetermined"

/** Distances are metres, times milliseconds. */
export type LocationService = {
  /** Asks the user, if the system still lets the app ask. */
  requestPermission(): Promise<LocationPermission>
  /** What the system remembers, if that is accurate and recent enough. */
  lastKnownPosition(options: { requiredAccuracy: number; maxAge?: number }): Promise<Position | null>
  /** Looks where the device is now. That may take for ever. */
  currentPosition(options: PositionOptions): Promise<Position>
}

export type PositionOptions = {
  accuracy: "lowest" | "balanced"
  distanceInterval: number
  timeInterval?: number
}
