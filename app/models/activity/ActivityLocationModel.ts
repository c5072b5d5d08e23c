/*
 * Describes the place of an activity, with a link to open for it, and narrows values to places
 * whose coordinates are known.
 */
import { type Instance, types } from "mobx-state-tree"

import { getMapsURL } from "@/utils/getMapsURL"

import { modelAsserter } from "../helpers/modelAsserter"
import { CoordinatesModel } from "../value/CoordinatesModel"

export const ActivityLocationModel = types
  .model("ActivityLocation", {
    coordinates: types.maybeNull(CoordinatesModel),
    description: types.maybeNull(types.string),
    label: types.string,
    link: types.maybeNull(types.string),
  })
  .views((self) => ({
    // The place's own link wins over the map. An empty one counts as none, hence `||`. Without
    // link and coordinates there is no URL.
    get url(): string | undefined {
      return self.link || (self.coordinates ? getMapsURL(self.coordinates) : undefined)
    },
  }))

export interface ActivityLocation extends Instance<typeof ActivityLocationModel> {}
export type ActivityLocationWithCoordinates = ActivityLocation & {
  coordinates: NonNullable<ActivityLocation["coordinates"]>
}

const isActivityLocation = modelAsserter(ActivityLocationModel)

export const isActivityLocationWithCoordinates = (value: unknown): value is ActivityLocationWithCoordinates =>
  isActivityLocation(value) && value.coordinates !== null
