/*
 * Holds the user's position, its accuracy and the permission for it, and fills them through two
 * queries, an approximate and an accurate one. Both ask for permission first and, if it is
 * granted, hand over to locate, which prefers a remembered position and otherwise tries for the
 * present one. Failures on the way are logged rather than thrown, so callers learn the outcome
 * from the fields. Each query has its own volatile status, which also keeps it from running twice
 * at once.
 */
import { toGenerator, types } from "mobx-state-tree"

import type { LocationPermission, Position, PositionOptions } from "@/platform/location/contract"
import { locationService } from "@/platform/location/locationService"
import { Time } from "@/utils/Time"
import { delay } from "@/utils/delay"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { status } from "../helpers/status"
import { CoordinatesModel } from "../value/CoordinatesModel"

const TRIES = 2
const LONGEST_WAIT = 3 * Time.SECOND

/**
 * The race cancels nothing: a position that arrives after the three seconds is dropped, and the
 * timeout's error goes unnoticed if the position came first.
 */
const currentPosition = (options: PositionOptions) =>
  Promise.race([
    locationService.currentPosition(options),
    delay(LONGEST_WAIT).then(() => {
      throw new Error("Timeout while getting current position")
    }),
  ])

/** Where the user is, as far as they allow it to be known. */
export const UserLocationModel = types
  .model("UserLocation", {
    coordinates: types.maybeNull(CoordinatesModel),
    /** "high" once an accurate position was obtained. */
    currentAccuracy: types.optional(types.enumeration("LocationAccuracy", ["high", "low"]), "low"),
    permissionStatus: types.optional(
      types.enumeration<LocationPermission>("LocationPermission", ["granted", "denied", "undetermined"]),
      "undetermined",
    ),
  })
  .volatile(status("approximateLocation"))
  .volatile(status("accurateLocation"))
  .views((self) => ({
    get hasUserLocation() {
      return self.coordinates !== null
    },
  }))
  .actions((self) => ({
    setCoordinates({ latitude, longitude }: Position) {
      self.coordinates = CoordinatesModel.create({ latitude, longitude })
    },
    requestUserPermission: asyncAction(self, function* (): Flow {
      // If the request fails, the former permissionStatus stays. At first that is "undetermined",
      // which both queries treat as not granted.
      try {
        self.permissionStatus = yield* toGenerator(locationService.requestPermission())
      } catch (error) {
        logger.error(error)
      }
    }),
  }))
  .actions((self) => {
    /** Takes the position that the system remembers, or looks for the present one. */
    function* locate(
      remembered: Parameters<typeof locationService.lastKnownPosition>[0],
      current: PositionOptions,
      onFound = () => {},
    ): Flow {
      // The coordinates are stored before onFound runs, so the accuracy is raised only for a
      // position that is really there.
      const take = (position: Position) => {
        self.setCoordinates(position)
        onFound()
      }

      try {
        const position = yield* toGenerator(locationService.lastKnownPosition(remembered))
        // A remembered position ends the search here; null or an error leads on to the tries
        // below.
        if (position) return take(position)
      } catch (error) {
        logger.error(error)
      }
      for (let attempt = 0; attempt < TRIES; attempt++) {
        try {
          // A success sets the coordinates, so the check below ends the loop. After a failure the
          // same check ends it if an earlier position exists, and onFound is then not called.
          take(yield* toGenerator(currentPosition(current)))
        } catch (error) {
          logger.error(error)
        }
        // An older position will do.
        if (self.coordinates) return
      }
      // Reached only when both tries failed and no position was ever stored, after at most six
      // seconds of trying.
      logger.error(new Error("Can't access current position"))
    }

    return {
      /** Good enough to centre a map. It looks once in each run of the app. */
      queryApproximateUserLocation: asyncAction(self, function* (): Flow {
        if (self.currentAccuracy === "high") self.approximateLocationStatus = "done"
        // Nothing here sets the status back to "idle", so a denial or a fruitless search also
        // counts as the one look.
        if (self.approximateLocationStatus !== "idle") return

        self.approximateLocationStatus = "pending"
        yield self.requestUserPermission()
        if (self.permissionStatus === "granted") {
          yield* locate({ requiredAccuracy: 300_000 }, { accuracy: "lowest", distanceInterval: 5_000 })
        }
        self.approximateLocationStatus = "done"
      }),
      /** Good enough to tell distances. Answers whether the user allows it. */
      queryAccurateUserLocation: asyncAction(self, function* (): Flow<LocationPermission> {
        // Only a running query is not repeated; one that is done may start again. Meanwhile the
        // caller gets the permission known so far, which can be "undetermined".
        if (self.accurateLocationStatus === "pending") return self.permissionStatus

        self.accurateLocationStatus = "pending"
        yield self.requestUserPermission()
        const isGranted = self.permissionStatus === "granted"
        if (isGranted) {
          yield* locate(
            { requiredAccuracy: 1_000, maxAge: Time.HOUR },
            { accuracy: "balanced", distanceInterval: 500, timeInterval: Time.HOUR },
            () => {
              self.currentAccuracy = "high"
            },
          )
        }
        self.accurateLocationStatus = "done"
        // "undetermined" is answered as "denied" too, for instance when the permission request
        // failed. "granted" doesn't promise that a position was found.
        return isGranted ? "granted" : "denied"
      }),
    }
  })
