/*
 * Shows one job in a sheet over the map, whether or not its details have loaded yet. `isFullJob`
 * decides both the snap points and the content, so when the full job arrives the same sheet swaps
 * its small placeholder for the real layout. A single `progress` object is made here and shared:
 * the sheet feeds it as it moves, and the content takes its animations from it.
 */
import { forwardRef } from "react"
import { observer } from "mobx-react-lite"
import { Box, NoDataView, Spinner } from "@/components/ComponentsIndex"
import { useJob } from "@/hooks/data/DataHooksIndex"
import { useTabBarContext } from "@/hooks/HooksIndex"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import { isFullJob, type Job } from "@/models/job/JobModel"
import { HANDLE_INDICATOR_SPACE } from "@/theme/ThemeIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { MapSheet, type MapSheetMethods, type MapSheetProps } from "../../map-sheet/MapSheet"
import { useSheetProgress } from "../../map-sheet/useSheetProgress"
import { JobModalContent } from "./JobModalContent"
import { JobViewRecords } from "./JobViewRecords"
import { useSnapPoints } from "./useSnapPoints"

const CONTEXT = ["job", "detl", "modl"]

type JobModalProps = Pick<MapSheetProps, "willDismiss" | "onWillDismiss" | "onDismiss"> & {
  job: Job
  selectedLocation: OfficeLocation
}

/**
 * `rest` holds the three dismissal props, which go on to the sheet untouched, and `ref` gives the
 * owner the sheet's `close`.
 */
const JobModalBase = forwardRef<MapSheetMethods, JobModalProps>(({ job, selectedLocation, ...rest }, ref) => {
  const { tabBarCompensation } = useTabBarContext()
  const snapPoints = useSnapPoints(isFullJob(job))
  const progress = useSheetProgress()
  // `loading` only matters while the job isn't full: it tells a wait, with the spinner, from a job
  // without details, with the empty state.
  const { loading } = useJob(job.key, { useLoadingState: true })

  // The view records get a new instance for each job key, while the sheet has no key and stays
  // mounted when another job takes its place. They also stand outside the provider, so `CONTEXT`
  // doesn't reach them.
  return (
    <>
      <JobViewRecords key={job.key} job={job} />
      <RecordContextProvider context={CONTEXT}>
        <MapSheet ref={ref} label={job.title} snapPoints={snapPoints} progress={progress} {...rest}>
          {isFullJob(job) ? (
            <JobModalContent job={job} selectedLocation={selectedLocation} progress={progress} />
          ) : (
            <Box
              flex={1}
              justifyContent="center"
              style={{ marginTop: HANDLE_INDICATOR_SPACE, paddingBottom: tabBarCompensation }}
            >
              {loading ? <Spinner /> : <NoDataView icon="briefcase" tx="career.job-modal.empty-state" />}
            </Box>
          )}
        </MapSheet>
      </RecordContextProvider>
    </>
  )
})
JobModalBase.displayName = "JobModal"

/** A job over the map. */
export const JobModal = observer(JobModalBase)
