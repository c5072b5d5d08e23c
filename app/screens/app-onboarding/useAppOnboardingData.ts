/*
 * Builds the tour's content: four slides, and three icons for the mock tabs, which match the first
 * three slides in order. One account flag picks both the third slide and the third icon, so the
 * two lists have to be changed together.
 */
import { useMemo } from "react"
import type { IconName } from "@/components/icon/Icon"
import { useStores } from "@/models/root-store/RootStoreIndex"
import campusGroup from "../../../assets/images/app-onboarding/campus-group.png"
import careerGroup from "../../../assets/images/app-onboarding/career-group.png"
import eventGroup from "../../../assets/images/app-onboarding/event-group.png"
import membershipGroup from "../../../assets/images/app-onboarding/membership-group.png"
import profileGroup from "../../../assets/images/app-onboarding/profile-group.png"
import type { OnboardingSlideContentProps } from "./OnboardingSlideContent"

type SlideName = "events" | "memberships" | "career" | "campus-explorer" | "profile"
export type OnboardingSlideData = OnboardingSlideContentProps & { loggerId: string }

/**
 * The name goes into the translation keys as it stands, but into the logger id with an underscore:
 * "campus-explorer" becomes "campus_explorer". A string pattern replaces the first hyphen only,
 * which is enough for the names in SlideName.
 */
const slide = (name: SlideName, imageSrc: number): OnboardingSlideData => ({
  loggerId: name.replace("-", "_"),
  titleTx: `app-onboarding.slide.${name}.title`,
  descriptionTx: `app-onboarding.slide.${name}.description`,
  imageSrc,
})

const getData = (hasCareerEnabled: boolean) => ({
  onboardingData: [
    slide("events", eventGroup),
    slide("memberships", membershipGroup),
    hasCareerEnabled ? slide("career", careerGroup) : slide("campus-explorer", campusGroup),
    slide("profile", profileGroup),
  ],
  mockTabBarData: [
    { icon: "calendar-days" },
    { icon: "identification" },
    { icon: hasCareerEnabled ? "briefcase" : "compass" },
  ] satisfies { icon: IconName }[],
})

/** The slides, and the tabs that the first of them are about. Call it within an observer. */
export const useAppOnboardingData = () => {
  // Until there is an account, the tour shows the campus explorer.
  const hasCareerEnabled = useStores().accountService.account?.hasCareerEnabled ?? false
  return useMemo(() => getData(hasCareerEnabled), [hasCareerEnabled])
}
