import { types } from "mobx-state-tree"

import { CoordinatesModel } from "../shared/CoordinatesModel"

/** Where the user is, as far as they allow it to be known. */
export const UserLocationModel = types
  .model("UserLocation", {
    coordinates: types.maybeNull(CoordinatesModel),
    /** "high" once an accurate position was obtained. */
    currentAccuracy: types.optional(types.enumeration("LocationAccuracy", ["high", "low"]), "low"),
    permissionStatus: types.optional(
      types.enumeration("LocationPermission", ["granted", "denied", "undetermined"]),
      "undetermined",
    ),
  })
  .views((self) => ({
    get hasUserLocation() {
      return self.coordinates !== null
    },
  }))
