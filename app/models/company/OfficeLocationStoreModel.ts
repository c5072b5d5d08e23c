import { getSnapshot, type SnapshotOut, types } from "mobx-state-tree"

import { delay } from "@/utils/delay"
import { isNotNull } from "@/utils/isNotNull"

import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { OfficeLocationModel, type OfficeLocationSnapshot } from "./OfficeLocationModel"

/** How many offices are stored at once before the screen gets its turn. */
const SLICE_SIZE = 2000

export type OfficePlace = SnapshotOut<typeof OfficeLocationModel>

export const OfficeLocationStoreModel = types
  .model("OfficeLocationStore", { officeLocations: types.map(OfficeLocationModel) })
  .views((self) => ({
    /** What a map shows of offices. It reads no models, which take their time to make by the thousand. */
    placesByKeys(keys: Iterable<string>): OfficePlace[] {
      const places = getSnapshot(self.officeLocations)
      return Array.from(keys, (key) => places[key]).filter(isNotNull)
    },
  }))
  .actions((self) => ({
    addOfficeLocations(snapshots: OfficeLocationSnapshot[]): void {
      snapshots.forEach((snapshot) => addToMap(self.officeLocations, snapshot))
    },
  }))
  .actions((self) => ({
    /** For lists that may bring thousands, which would hold up the screen for seconds on a cheap phone. */
    addOfficeLocationsInSlices: asyncAction(self, function* (snapshots: OfficeLocationSnapshot[]): Flow {
      for (let start = 0; start < snapshots.length; start += SLICE_SIZE) {
        self.addOfficeLocations(snapshots.slice(start, start + SLICE_SIZE))
        if (snapshots.length > SLICE_SIZE) yield delay(0)
      }
    }),
  }))
