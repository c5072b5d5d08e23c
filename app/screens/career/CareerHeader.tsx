/*
 * Chooses between the search screen and the onboarding header by whether the account has subject
 * areas, and puts the children under either. When the areas change after the onboarding was shown,
 * both feeds are started over.
 */
import { type PropsWithChildren, useEffect, useRef } from "react"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { AppSearchScreen, OnboardingHeader } from "@/modules/ModulesIndex"
import { logger } from "@/utils/logger/LoggerIndex"

/** The search field, or what asks for the student's subject areas while there are none. */
export const CareerHeader = observer(({ children }: PropsWithChildren) => {
  const { accountService, companyStore, jobStore } = useStores()
  const hasSubjectAreas = accountService.account?.hasSubjectAreas ?? false
  // Remembers across renders that the onboarding was shown. It tells areas just added from areas
  // that were there from the start, and is not set back while the header is mounted.
  const isOnboardingShown = useRef(false)

  useEffect(() => {
    if (isOnboardingShown.current) {
      companyStore.setShouldRefreshFeed(true)
      jobStore.setShouldRefreshFeed(true)
      void companyStore.getCompanyFeed("comp_feed", true)
      void jobStore.getJobFeed("job_feed", true)
    } else if (!hasSubjectAreas) {
      isOnboardingShown.current = true
      logger.recordUserAction("show_career_onboarding")
    }
  }, [hasSubjectAreas, companyStore, jobStore])

  // The two results differ in their outermost element, so React mounts the children anew when the
  // header switches, and state kept inside them is lost.
  if (hasSubjectAreas) return <AppSearchScreen tab="career">{children}</AppSearchScreen>
  return (
    <>
      <OnboardingHeader />
      {children}
    </>
  )
})
