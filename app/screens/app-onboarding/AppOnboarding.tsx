/*
 * Runs the onboarding overlay from `appOnboardingStatus` in the UI store. The prompt shows first;
 * "active" swaps in the slides and starts the entering clock, and "unmounting" starts the leaving
 * clock. Both clocks go down through TimelineProvider, so the parts animate against shared times.
 * A timer, not an animation's callback, ends it by setting "discarded".
 */
import { useEffect, useMemo, useState } from "react"
import { StyleSheet } from "react-native"
import { useAnimatedStyle, useReducedMotion } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { AnimatedBox, Box, SafeAreaBox } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { timings } from "@/theme/ThemeIndex"
import { steadyView } from "@/utils/steadyView"
import { useEvent } from "@/utils/useEvent"
import { OnboardingPrompt } from "./OnboardingPrompt"
import { OnboardingSlides } from "./OnboardingSlides"
import {
  FADE_DELAY,
  getProgress,
  getStage2EnteringDelay,
  LEAVING_DURATION,
  SECTION_DURATION,
  TimelineProvider,
} from "./timeline"
import { useAppOnboardingData } from "./useAppOnboardingData"
import { useClock } from "./useClock"

/** Greets a student once, with a tour of the app. It lies over the tabs, and leaves them free as soon as it ends. */
export const AppOnboarding = observer(() => {
  const rootStore = useStores()
  const { appOnboardingStatus: status } = rootStore.uiStore
  const isLeaving = status === "unmounting"
  // Latches on the first "active" and stays true through "unmounting", so the slides remain
  // mounted while they animate away. After a refusal it is still false, and neither slides nor
  // prompt are rendered during the fade.
  const [hasSlides, setHasSlides] = useState(false)
  if (status === "active" && !hasSlides) setHasSlides(true)

  const tabCount = useAppOnboardingData().mockTabBarData.length
  // Runs until the section that waits for stage 2 has finished. That delay depends on the number
  // of tabs, which enter one after another.
  const entering = useClock(hasSlides, getStage2EnteringDelay(tabCount) + SECTION_DURATION)
  const leaving = useClock(isLeaving, LEAVING_DURATION)
  // Keeps the context value the same object between renders, so consumers don't render again for
  // nothing.
  const timeline = useMemo(() => ({ entering, leaving }), [entering, leaving])
  const fade = useAnimatedStyle(() => ({
    opacity: 1 - getProgress(leaving.value, FADE_DELAY, timings.quick),
  }))

  // An animation that is cut short, or never runs, would leave the overlay for good.
  const discard = useEvent(() => {
    rootStore.uiStore.setProp("appOnboardingStatus", "discarded")
    rootStore.accountService.account?.discardOnboarding("APP_ONBOARDING")
  })
  const isMotionReduced = useReducedMotion()
  useEffect(() => {
    // Starts the countdown once leaving begins. With reduced motion there is nothing to wait for,
    // so the delay is 0. The cleanup stops the timer if the overlay unmounts first.
    if (!isLeaving) return
    const timer = setTimeout(() => discard(), isMotionReduced ? 0 : LEAVING_DURATION)
    return () => clearTimeout(timer)
  }, [discard, isLeaving, isMotionReduced])

  // Focus is held only until leaving begins, the same moment at which `pointerEvents` lets touches
  // through to the tabs.
  const dialog = useOverlayFocus(undefined, !isLeaving)
  return (
    <Box
      {...dialog}
      {...steadyView}
      aria-label={translate("app-onboarding.prompt.title")}
      pointerEvents={isLeaving ? "none" : "auto"}
      style={StyleSheet.absoluteFill}
    >
      <AnimatedBox flex={1} backgroundColor="appOnboardingBackground" style={fade}>
        <SafeAreaBox flex={1} edges={["top", "right", "bottom", "left"]}>
          <TimelineProvider value={timeline}>
            {hasSlides ? <OnboardingSlides /> : !isLeaving && <OnboardingPrompt />}
          </TimelineProvider>
        </SafeAreaBox>
      </AnimatedBox>
    </Box>
  )
})
