import { useCallback, useEffect, useRef } from "react"
import { useFocusEffect, useNavigation } from "@react-navigation/native"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { useEvent } from "@/utils/useEvent"

const INTRO_DELAY = 700

/** What a visit to the career tab brings about: it is remembered, and the first one may open the intro. */
export const useCareerTabFocus = () => {
  const { accountService, activityStore, jobStore, uiStore } = useStores()
  const navigation = useNavigation()
  const isFirstFocus = useRef(true)
  const introTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(introTimer.current), [])

  // Before the visit is remembered: then no job is new any more.
  useViewLogger("career_explorer", undefined, () => ({
    isShowingCareerTabBadge: jobStore.unglancedJobCount > 0,
  }))

  const begin = useEvent(() => {
    const { account } = accountService
    if (!account) return
    jobStore.setPersistedLastJobsVisitDate(account.config.lastJobsVisitDate)

    const isAppOnboardingAhead =
      activityStore.hasUpcomingActivities === "no" && account.config.showAppOnboarding
    if (account.shouldShowCareerOnboarding && uiStore.showCareerOnboarding && !isAppOnboardingAhead) {
      introTimer.current = setTimeout(() => navigation.navigate("careerOnboarding"), INTRO_DELAY)
    }
  })

  useFocusEffect(
    useCallback(() => {
      if (isFirstFocus.current) begin()
      isFirstFocus.current = false
      accountService.account?.setHasVisited("career")
      accountService.account?.setLastJobsVisitDate()
    }, [accountService, begin]),
  )
}
