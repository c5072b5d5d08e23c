/*
 * Keeps a postal address as text, as a point on the map, or as both, since either may be null.
 */
import { types } from "mobx-state-tree"

import { CoordinatesModel } from "./CoordinatesModel"

export const AddressModel = types.model("Address", {
  coordinates: types.maybeNull(CoordinatesModel),
  address: types.maybeNull(types.string),
})
