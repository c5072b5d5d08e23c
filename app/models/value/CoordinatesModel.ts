/*
 * A point on the map, with both numbers required, so half a position can't be stored.
 */
import { types } from "mobx-state-tree"

export const CoordinatesModel = types.model("Coordinates", {
  latitude: types.number,
  longitude: types.number,
})
