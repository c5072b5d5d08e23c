/*
 * Draws a footer as two nested boxes: the outer one plays the entrance, the inner one carries
 * padding, colour, opacity and separator. The caller's props follow the defaults and replace them,
 * and the style comes last of all.
 */
import { FadeInDown, SlideInDown } from "react-native-reanimated"
import { AnimatedBox, type AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import { SEPARATOR_WIDTH, spacing } from "@/theme/ThemeIndex"
import { BUTTON_STACK_VERTICAL_PADDING } from "./footerLayout"

/**
 * Built once for the module, so that redraws pass the same entrance. An entering prop from the
 * caller takes precedence over the one that animation names.
 */
const entrances = {
  slide: detailSectionTransition(SlideInDown),
  fade: detailSectionTransition(FadeInDown),
  disabled: undefined,
}

export type ScreenFooterProps = AnimatedBoxProps & {
  removeSeparator?: boolean
  extendsToBottomEdge?: boolean
  animation?: keyof typeof entrances
}

/** The bar at the foot of a screen that holds its buttons. */
export const ScreenFooter = ({
  removeSeparator = false,
  extendsToBottomEdge = true,
  animation = "slide",
  entering = entrances[animation],
  style,
  ...rest
}: ScreenFooterProps) => {
  const { isWithinTabBar, tabBarCompensation } = useTabBarContext()
  const padding = spacing[isWithinTabBar ? "containerPaddingLg" : BUTTON_STACK_VERTICAL_PADDING]
  // Within the tab bar, a padding of 24 and a compensation of 64 give 88; without
  // extendsToBottomEdge it stays 24.
  const paddingBottom = padding + (extendsToBottomEdge ? tabBarCompensation : 0)

  return (
    // An entrance sets the opacity of the box that it moves.
    <AnimatedBox entering={entering}>
      <AnimatedBox
        paddingHorizontal="screenPadding"
        paddingTop={BUTTON_STACK_VERTICAL_PADDING}
        backgroundColor="background"
        opacity={0.95}
        borderTopWidth={removeSeparator ? 0 : SEPARATOR_WIDTH}
        borderTopColor="separator"
        {...rest}
        style={[{ paddingBottom }, style]}
      />
    </AnimatedBox>
  )
}
