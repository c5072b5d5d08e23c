/*
 * Puts the career tab together: header, tabs, one sheet each for companies and jobs, and the
 * toaster for a refused filter. The screen owns the sheets' refs and passes them down in contexts,
 * so that the tabs can reach sheets mounted outside them. It also holds the flag for highlighting
 * the onboarding header, shared in the same way.
 */
import { useMemo, useRef, useState } from "react"
import { Box, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import {
  CareerOnboardingContextProvider,
  CompanyProfileModalContextProvider,
  CompanyProfileModalWrapper,
  JobModalContextProvider,
  JobModalWrapper,
} from "@/modules/ModulesIndex"
import type { MapSheetMethods } from "@/modules/map-sheet/MapSheet"
import { CareerBrowser } from "./CareerBrowser"
import { CareerHeader } from "./CareerHeader"
import { RefusedFilterToaster } from "./RefusedFilterToaster"

/** Where students find companies and jobs. */
export const CareerExplorerScreen = () => {
  const { hideConnectTooltip } = useStores().companyStore
  const [highlightOnboardingHeader, setHighlightOnboardingHeader] = useState(false)
  // A new object is made only when the flag changes. Without the memo, each render of the screen
  // would also render all readers of the context.
  const onboarding = useMemo(
    () => ({ highlightOnboardingHeader, setHighlightOnboardingHeader }),
    [highlightOnboardingHeader],
  )
  // Filled by the wrapper below once it is mounted and null until then, so readers have to allow
  // for null.
  const companySheetRef = useRef<MapSheetMethods>(null)
  // Can stay the same object for good, since the ref inside it never changes identity.
  const companySheet = useMemo(() => ({ sheetRef: companySheetRef }), [])
  const jobSheetRef = useRef<MapSheetMethods>(null)
  const jobSheet = useMemo(() => ({ sheetRef: jobSheetRef }), [])

  // Called in the capture phase, before the children get the touch. Returning false leaves the
  // touch to them; with true this box would claim it, and presses and scrolling underneath would
  // stop working.
  const hideOnTouch = () => {
    hideConnectTooltip()
    return false
  }
  return (
    <CareerOnboardingContextProvider value={onboarding}>
      <CompanyProfileModalContextProvider value={companySheet}>
        <JobModalContextProvider value={jobSheet}>
          <Screen>
            <Box flex={1} pointerEvents="box-none" onStartShouldSetResponderCapture={hideOnTouch}>
              <CareerHeader>
                <CareerBrowser />
              </CareerHeader>
            </Box>
            <CompanyProfileModalWrapper ref={companySheetRef} />
            <JobModalWrapper ref={jobSheetRef} />
            <RefusedFilterToaster />
          </Screen>
        </JobModalContextProvider>
      </CompanyProfileModalContextProvider>
    </CareerOnboardingContextProvider>
  )
}
