import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { openReference } from "../helpers/openReference"
import { type Job, JobModel } from "./JobModel"

/** The jobs of one list that are on screen, so that a return to the list can record them again. */
export const JobViewabilityModule = types
  .model("JobViewabilityModule", {
    context: types.string,
    /** The list itself is on screen. */
    isViewable: false,
    references: types.array(openReference(JobModel)),
  })
  .views((self) => ({
    get viewableItems(): Job[] {
      return self.references.filter(isNotNull)
    },
  }))
  .actions((self) => ({
    setIsViewable(isViewable: boolean) {
      self.isViewable = isViewable
    },
    setViewableJobs(keys: readonly string[]) {
      self.references.replace(keys as unknown as Job[])
    },
    recordImpressions() {
      if (!self.isViewable) return
      self.viewableItems.forEach((job) => job.recordImpression({ element: "crd", context: self.context }))
    },
  }))
