import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { CoordinatesModel } from "../value/CoordinatesModel"

const OfficeLocationFieldsModel = types.model("OfficeLocation", {
  key: types.identifier,
  address: types.string,
  coordinates: CoordinatesModel,
  /** The office came with the career feed, and so suits the student's filter. */
  filtered: types.boolean,
  label: types.maybeNull(types.string),
})

export type OfficeLocationSnapshot = SnapshotIn<typeof OfficeLocationFieldsModel>

/** Where a company can be visited. Companies, offers and jobs refer to it. */
export const OfficeLocationModel = OfficeLocationFieldsModel.views((self) => ({
  get loggerMeta() {
    return {
      office_location_key: self.key,
      office_location_latitude: String(self.coordinates.latitude),
      office_location_longitude: String(self.coordinates.longitude),
      office_location_is_filtered: self.filtered,
    }
  },
})).actions((self) => ({
  setSelf(snapshot: OfficeLocationSnapshot) {
    applyCheckedSnapshot(self, { ...snapshot, filtered: self.filtered || snapshot.filtered })
  },
}))

export interface OfficeLocation extends Instance<typeof OfficeLocationModel> {}
