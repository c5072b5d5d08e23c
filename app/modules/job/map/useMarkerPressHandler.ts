/*
 * Turns a pressed pin into a job and an office, points the camera at the office and hands both to
 * the store for the sheet.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { MarkerPressEvent } from "@/platform/map/contract"
import { useCareerOnboardingContext } from "../../career-onboarding/CareerOnboardingContext"
import { usePinCamera } from "../../location-map/usePinCamera"
import { JOB_MODAL_PEEK_MODE_LEFTOVER_HEIGHT } from "./jobMapLayout"

/** Opens the sheet of the pressed job, and keeps its office in view. */
export const useMarkerPressHandler = () => {
  const { accountService, jobStore, uiStore } = useStores()
  const { setHighlightOnboardingHeader } = useCareerOnboardingContext()
  // The camera is given the height that the low sheet leaves free, as the rest of the map is
  // covered.
  const { ref, showPin } = usePinCamera(JOB_MODAL_PEEK_MODE_LEFTOVER_HEIGHT, uiStore.jobSheetWillDismiss)

  const pressHandler = ({ nativeEvent }: MarkerPressEvent, locationKey?: string) => {
    // Without subject areas the press ends here, with neither a sheet nor a recorded click.
    if (!accountService.account?.hasSubjectAreas) return setHighlightOnboardingHeader(true)
    const job = jobStore.jobByKey(nativeEvent.id)
    if (!job) return

    const location = locationKey ? job.locationByKey(locationKey) : null
    if (location) showPin(location.coordinates)
    // An unknown or missing key falls back to the job's first office, but the camera then stays
    // put.
    const selectedLocation = location ?? job.locationList?.[0]
    if (selectedLocation) {
      jobStore.setModalJob({ job, selectedLocation })
      // The sheet may just have started to close.
      uiStore.setJobSheetWillDismiss(false)
    }
    void job.recordInteraction("click")
  }

  return { ref, pressHandler }
}
