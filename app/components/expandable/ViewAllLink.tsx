/*
 * Draws a centred text link that responds to touch and animates away when its owner stops drawing
 * it. It keeps no state of its own about the section: a press is only passed on.
 */
import { FadeOutDown } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { touchMargin } from "@/components/button/touchMargin"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useFeedback } from "@/hooks/useFeedback"
import { timings } from "@/theme/ThemeIndex"

/**
 * Must match the height of the text's line, since touchMargin works out the hit area from it.
 */
const LINE_HEIGHT = 20
/**
 * Lasts as long as the unfolding in ExpandableBase, as both use timings.quick.
 */
const exiting = detailSectionTransition(FadeOutDown)?.duration(timings.quick)

export const ViewAllLink = ({ onPress }: Pick<PressableProps, "onPress">) => {
  const { feedback, ...pressHandlers } = useFeedback()
  return (
    <AnimatedBox exiting={exiting} alignItems="center" marginTop="relatedContentMarginLg">
      <AnimatedPressable
        role="button"
        hitSlop={touchMargin(LINE_HEIGHT, 8)}
        {...pressHandlers}
        onPress={onPress}
        style={feedback}
      >
        <Text text="View all" variant="bodySm" color="link" />
      </AnimatedPressable>
    </AnimatedBox>
  )
}
