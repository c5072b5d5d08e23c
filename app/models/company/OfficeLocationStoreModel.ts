import { getSnapshot, type SnapshotOut, types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { addToMap } from "../helpers/addToMap"
import { OfficeLocationModel, type OfficeLocationSnapshot } from "./OfficeLocationModel"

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
