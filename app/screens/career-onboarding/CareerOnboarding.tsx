/*
 * Shows either the prompt or the slides, depending on the onboarding status in the UI store. The
 * prompt moves on by setting that status to "active", which this observer picks up, so there is no
 * navigation between the two. Leaving the screen marks the onboarding as discarded.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { useViewEvent } from "@/utils/records/useViewEvent"
import { OnboardingPrompt } from "./OnboardingPrompt"
import { OnboardingSlides } from "./OnboardingSlides"
import { useIntroRecord } from "./useIntroRecord"

/** Greets a student once in the career tab, and shows what it offers to those who want to know. */
export const CareerOnboarding = observer(() => {
  const { accountService, uiStore } = useStores()
  const { account } = accountService
  const record = useIntroRecord()
  useViewEvent(() => record({ element: "scrn", action: "view" }))

  // The skip button and the end of the slides only go back, so the discarding is done here for all
  // of them.
  useNavigationEvents(
    "remove",
    () => {
      // Set apart from the account, so the status changes even when there is no account to tell.
      uiStore.setProp("careerOnboardingStatus", "discarded")
      account?.discardOnboarding("CAREER_ONBOARDING")
    },
    [uiStore, account],
  )

  return (
    <Screen edges={["bottom"]} backgroundColor="appOnboardingBackground">
      <DetailHeader
        modal
        removeBorder
        backgroundColor="appOnboardingBackground"
        onLeave={() => record({ element: "btn_icn", action: "cls" })}
      />
      {uiStore.careerOnboardingStatus === "active" ? <OnboardingSlides /> : <OnboardingPrompt />}
    </Screen>
  )
})
