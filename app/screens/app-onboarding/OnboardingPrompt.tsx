/*
 * Shows the intro picture and two buttons, and reports the answer by setting
 * `appOnboardingStatus`. It doesn't remove itself: the overlay reads the status and unmounts it,
 * which sets off the `exiting` transitions below.
 */
import { FadeOutDown, FadeOutUp } from "react-native-reanimated"
import { AnimatedBox, ButtonStack } from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger, useViewLogger } from "@/utils/logger/LoggerIndex"
import introGroup from "../../../assets/images/app-onboarding/intro-group.png"
import { OnboardingSlideContent } from "./OnboardingSlideContent"

/**
 * The content leaves upwards and the buttons downwards, so the two are separate animated boxes
 * with a transition each.
 */
const slideContentExiting = detailSectionTransition(FadeOutUp)
const footerExiting = detailSectionTransition(FadeOutDown)

/** Offers the tour. */
export const OnboardingPrompt = () => {
  const { uiStore } = useStores()
  useViewLogger("app_onboarding_prompt")

  // "active" makes the overlay put the slides in this prompt's place.
  const accept = () => {
    uiStore.setProp("appOnboardingStatus", "active")
    logger.recordUserAction("accept_app_onboarding")
  }
  // Goes straight to "unmounting" without passing "active", so the slides never mount and the
  // overlay fades at once.
  const reject = () => {
    uiStore.setProp("appOnboardingStatus", "unmounting")
    logger.recordUserAction("reject_app_onboarding")
  }
  return (
    <>
      <AnimatedBox
        flex={1}
        marginTop="containerPaddingLg"
        marginBottom="contentMarginSm"
        exiting={slideContentExiting}
      >
        <OnboardingSlideContent
          imageSrc={introGroup}
          titleTx="app-onboarding.prompt.title"
          descriptionTx="app-onboarding.prompt.description"
        />
      </AnimatedBox>
      <AnimatedBox exiting={footerExiting}>
        <ButtonStack
          backgroundColor="appOnboardingBackground"
          removeSeparator
          extendsToBottomEdge={false}
          buttons={[
            { tx: "app-onboarding.prompt.button.accept", onPress: accept },
            { tx: "app-onboarding.prompt.button.reject", variant: "tertiary", onPress: reject },
          ]}
        />
      </AnimatedBox>
    </>
  )
}
