/*
 * Ties the job sheet to the stores: it is drawn as long as `modalJob` has both a job and a
 * location. Closing takes two steps: the flag is set when the sheet starts to close, and the job
 * is cleared once it has closed.
 */
import { forwardRef } from "react"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { MapSheetMethods } from "../../map-sheet/MapSheet"
import { JobModal } from "./JobModal"

const JobModalWrapperBase = forwardRef<MapSheetMethods>((_, ref) => {
  const { jobStore, uiStore } = useStores()
  const { job, selectedLocation } = jobStore.modalJob ?? {}
  if (!job || !selectedLocation) return null
  return (
    <JobModal
      ref={ref}
      job={job}
      selectedLocation={selectedLocation}
      willDismiss={uiStore.jobSheetWillDismiss}
      onWillDismiss={() => uiStore.setJobSheetWillDismiss(true)}
      onDismiss={() => {
        // Without a job this component draws nothing, which unmounts the sheet.
        jobStore.setModalJob(undefined)
        // Left at true, the flag would make the next sheet start out as one that is being
        // dismissed.
        uiStore.setJobSheetWillDismiss(false)
      }}
    />
  )
})
JobModalWrapperBase.displayName = "JobModalWrapper"

/** Shows the job that was pressed on the map. */
export const JobModalWrapper = observer(JobModalWrapperBase)
