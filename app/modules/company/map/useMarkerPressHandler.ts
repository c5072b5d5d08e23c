/*
 * Turns a press on a map marker into a selected company, which is what makes its sheet appear. The
 * account is checked first, then the company is looked up by the marker's id, and after that the
 * camera and the stores are set. The returned ref comes from the pin camera and belongs on the map
 * it moves.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { MarkerPressEvent } from "@/platform/map/contract"
import { useCareerOnboardingContext } from "../../career-onboarding/CareerOnboardingContext"
import { usePinCamera } from "../../location-map/usePinCamera"
import { COMPANY_MODAL_PEEK_MODE_LEFTOVER_HEIGHT } from "./companyMapLayout"

/** Opens the sheet of the pressed office's company, and keeps the office in view. */
export const useMarkerPressHandler = () => {
  const { accountService, companyStore, uiStore } = useStores()
  const { setHighlightOnboardingHeader } = useCareerOnboardingContext()
  const { ref, showPin } = usePinCamera(
    COMPANY_MODAL_PEEK_MODE_LEFTOVER_HEIGHT,
    uiStore.companySheetWillDismiss,
  )

  const pressHandler = ({ nativeEvent }: MarkerPressEvent, locationKey?: string) => {
    // A missing account counts as one without subject areas, so it ends here too.
    if (!accountService.account?.hasSubjectAreas) return setHighlightOnboardingHeader(true)
    const company = companyStore.companyByKey(nativeEvent.id)
    if (!company) return

    // Without a key, a profile or a matching location, the camera goes to the pressed marker's own
    // coordinate.
    const location = locationKey ? company.profile?.locationByKey(locationKey) : undefined
    showPin(location?.coordinates ?? nativeEvent.coordinate)
    companyStore.setSelectedCompany(company)
    // The sheet may just have started to close.
    uiStore.setCompanySheetWillDismiss(false)
  }

  return { ref, pressHandler }
}
