/*
 * Puts the intro's slides into a pager and records each page as it comes into view. The pager's
 * selection events and an effect on mount both go through recordPage, which drops a page that is
 * already the shown one. Completing the pager goes back, which closes the intro.
 */
import { useEffect, useRef } from "react"
import { useNavigation } from "@react-navigation/native"
import { FadeInUp } from "react-native-reanimated"
import { Pager, PagerFooter } from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useEvent } from "@/utils/useEvent"
import { OnboardingSlide } from "./OnboardingSlide"
import { useCareerOnboardingData } from "./useCareerOnboardingData"
import { useIntroRecord } from "./useIntroRecord"

const footerEntering = detailSectionTransition(FadeInUp)

/**
 * Defined outside the component to keep its identity. A function made on each render would be a
 * new component type, and the footer would be mounted again and play its entering transition each
 * time.
 */
const Footer = () => <PagerFooter entering={footerEntering} />

export const OnboardingSlides = () => {
  const navigation = useNavigation()
  const record = useIntroRecord()
  const { onboardingData } = useCareerOnboardingData()
  // A ref rather than state, as a change of page needs no render here. It starts undefined so that
  // page 0 counts as new.
  const shownPage = useRef<number>(undefined)

  // Compares with the last page only: the reports 0, 0, 1, 0 give three records, for 0, 1 and 0.
  const recordPage = useEvent((page: number) => {
    if (page === shownPage.current) return
    shownPage.current = page
    record({
      element: "page",
      action: "view",
      metadata: { career_intro_slide: onboardingData[page]?.recordId },
    })
  })
  // Not every pager tells of its first page.
  useEffect(() => recordPage(0), [recordPage])

  const complete = () => {
    navigation.goBack()
    record({ element: "btn", action: "cls" })
  }
  return (
    <Pager
      Footer={Footer}
      onComplete={complete}
      onPageSelected={({ nativeEvent }) => recordPage(nativeEvent.position)}
    >
      {onboardingData.map(({ recordId, ...slide }, index) => (
        <OnboardingSlide key={recordId} index={index} {...slide} />
      ))}
    </Pager>
  )
}
