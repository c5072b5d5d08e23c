/*
 * Places one slide's content in the space that the backdrop's picture and tabs leave free, and
 * lets useSlideStyle animate it by its index and optional fade.
 */
import type { SharedValue } from "react-native-reanimated"
import { AnimatedBox } from "@/components/ComponentsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { MOCK_TAB_BAR_PADDING_BOTTOM, MOCK_TAB_BAR_PADDING_TOP, MOCK_TAB_SIZE } from "./backdrop/getGeometry"
import { OnboardingSlideContent, type OnboardingSlideContentProps } from "./OnboardingSlideContent"
import { useSlideStyle } from "./useSlideStyle"

/** Between the student's picture above and the mock tabs below. */
const margins = {
  marginTop: MOCK_TAB_SIZE + spacing.containerPaddingMd,
  marginBottom: MOCK_TAB_SIZE + MOCK_TAB_BAR_PADDING_TOP + MOCK_TAB_BAR_PADDING_BOTTOM,
}

type OnboardingSlideProps = OnboardingSlideContentProps & {
  /**
   * Position among the slides, counted from 0.
   */
  index: number
  /** From 0, shown, to 1, gone. */
  fade?: SharedValue<number>
}

/**
 * The animated style comes second in the array, so it would win over the margins if both set the
 * same property.
 */
export const OnboardingSlide = ({ index, fade, ...content }: OnboardingSlideProps) => (
  <AnimatedBox flex={1} style={[margins, useSlideStyle(index, fade)]}>
    <OnboardingSlideContent {...content} />
  </AnimatedBox>
)
