/*
 * Fills a pager with one slide per entry of the onboarding data, between a backdrop and a footer
 * of its own. It records each page as it comes into view. On completion it fades the last slide,
 * then sets "unmounting", upon which the overlay starts the leaving clock.
 */
import { useEffect, useRef } from "react"
import { Easing, useSharedValue, withTiming } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { Pager } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { timings } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { useEvent } from "@/utils/useEvent"
import { OnboardingSlidesBackdrop } from "./backdrop/OnboardingSlidesBackdrop"
import { OnboardingSlide } from "./OnboardingSlide"
import { OnboardingSlidesFooter } from "./OnboardingSlidesFooter"
import { useAppOnboardingData } from "./useAppOnboardingData"

const SLIDE_CONTENT_EXIT_DURATION = timings.quick

/** A slide for each area of the app. */
export const OnboardingSlides = observer(() => {
  const { uiStore } = useStores()
  const { onboardingData } = useAppOnboardingData()
  const lastIndex = onboardingData.length - 1
  const lastSlideFade = useSharedValue(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // The last page recorded; a ref, as nothing on screen depends on it.
  const shownPage = useRef<number>(undefined)

  const recordPage = (page: number) => {
    // Drops a repeat of the same page. If the pager does report page 0 after the effect below has,
    // it counts once; coming back to 0 from page 1 is recorded again.
    if (page === shownPage.current) return
    shownPage.current = page
    logger.recordUserAction(`view_app_onboarding_${onboardingData[page]?.loggerId}`)
  }
  // Not every pager tells of its first page.
  const recordFirstPage = useEvent(() => recordPage(0))
  useEffect(() => {
    recordFirstPage()
    return () => clearTimeout(timer.current)
  }, [recordFirstPage])

  const completeHandler = () => {
    // The timer is never reset, so a second press during the fade can't complete the tour twice.
    if (timer.current) return
    lastSlideFade.set(
      withTiming(1, { duration: SLIDE_CONTENT_EXIT_DURATION, easing: Easing.in(Easing.cubic) }),
    )
    // Waits as long as the fade takes, so the last slide is gone before the backdrop begins to
    // leave.
    timer.current = setTimeout(() => {
      uiStore.setProp("appOnboardingStatus", "unmounting")
      logger.recordUserAction("complete_app_onboarding")
    }, SLIDE_CONTENT_EXIT_DURATION)
  }
  return (
    <Pager
      Backdrop={OnboardingSlidesBackdrop}
      Footer={OnboardingSlidesFooter}
      onComplete={completeHandler}
      onPageSelected={({ nativeEvent }) => recordPage(nativeEvent.position)}
    >
      {onboardingData.map(({ loggerId, ...content }, index) => (
        <OnboardingSlide
          key={loggerId}
          index={index}
          fade={index === lastIndex ? lastSlideFade : undefined}
          {...content}
        />
      ))}
    </Pager>
  )
})
