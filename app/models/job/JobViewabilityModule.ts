/*
 * Fits the shared viewability module to jobs and offers its `setViewableItems` as
 * `setViewableJobs` too.
 */
import { createViewabilityModule } from "../helpers/createViewabilityModule"
import { JobModel } from "./JobModel"

export const JobViewabilityModule = createViewabilityModule("JobViewabilityModule", JobModel).actions(
  (self) => ({
    setViewableJobs: self.setViewableItems,
  }),
)
