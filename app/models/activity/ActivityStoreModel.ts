import { types } from "mobx-state-tree"

/** Whether the student has something coming up: "dontknow" while no student is signed in to look for. */
const UpcomingActivitiesModel = types.enumeration("HasUpcomingActivities", [
  "initializing",
  "dontknow",
  "yes",
  "no",
])

export type HasUpcomingActivities = typeof UpcomingActivitiesModel.Type

export const ActivityStoreModel = types
  .model("ActivityStore", { hasUpcomingActivities: types.optional(UpcomingActivitiesModel, "initializing") })
  .actions((self) => ({
    setHasUpcomingActivities(value: HasUpcomingActivities) {
      self.hasUpcomingActivities = value
    },
  }))
