/*
 * Holds the fixed content of the intro's slides and hands it out through a hook. The slides show
 * the texts, picture and icon, while the recordId goes to the records and serves as the React key.
 */
import type { IconProps } from "@/components/icon/Icon"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import careerGroup from "../../../assets/images/app-onboarding/career-group.png"
import connectElements from "../../../assets/images/career-onboarding/connect-elements.png"
import exploreElements from "../../../assets/images/career-onboarding/explore-elements.png"

/**
 * One page of the intro.
 */
export type CareerSlideData = {
  /** Names the slide in the records. */
  recordId: string
  /**
   * Translation keys rather than texts, so the language is settled when the slide is drawn.
   */
  titleTx: TxKeyPath
  descriptionTx: TxKeyPath
  /**
   * React Native's bundler turns an imported picture into a numeric asset id.
   */
  imageSrc: number
  /**
   * Size and colour are left out because the slide sets them itself.
   */
  icon: Pick<IconProps, "name" | "solid">
}

/**
 * The order here is the order of the pages, and a page's position is used to find its recordId.
 * Each recordId has to be unique, as it is also the key.
 */
const onboardingData: CareerSlideData[] = [
  {
    recordId: "explore",
    titleTx: "career.intro.slide.explore.title",
    descriptionTx: "career.intro.slide.explore.description",
    imageSrc: exploreElements,
    icon: { name: "funnel", solid: true },
  },
  {
    recordId: "follow",
    titleTx: "career.intro.slide.follow.title",
    descriptionTx: "career.intro.slide.follow.description",
    imageSrc: careerGroup,
    icon: { name: "bookmark", solid: true },
  },
  {
    recordId: "connect",
    titleTx: "career.intro.slide.connect.title",
    descriptionTx: "career.intro.slide.connect.description",
    imageSrc: connectElements,
    icon: { name: "connect" },
  },
]

export const useCareerOnboardingData = () => ({ onboardingData })
