import { types } from "mobx-state-tree"

import { addToMap } from "../helpers/addToMap"
import { OfficeLocationModel, type OfficeLocationSnapshot } from "./OfficeLocationModel"

export const OfficeLocationStoreModel = types
  .model("OfficeLocationStore", { officeLocations: types.map(OfficeLocationModel) })
  .actions((self) => ({
    addOfficeLocations(snapshots: OfficeLocationSnapshot[]): void {
      snapshots.forEach((snapshot) => addToMap(self.officeLocations, snapshot))
    },
  }))
