/*
 * Draws a button whose label and colours follow `following`; it keeps no such state itself. The
 * colours at rest go from useFollowButtonColors into useButtonFeedback, which blends them towards
 * the pressed ones and passes the press events on to the owner's handlers.
 */
import type { StyleProp, ViewStyle } from "react-native"
import { Box } from "@/components/box/Box"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import { SMALL_BUTTON_HEIGHT, SMALL_BUTTON_RADIUS } from "@/theme/ThemeIndex"
import { useButtonFeedback } from "./useButtonFeedback"
import { useFollowButtonColors } from "./useFollowButtonColors"

export const FOLLOW_BUTTON_MIN_WIDTH = 83
export const FOLLOW_BUTTON_BORDER_WIDTH = 1

/**
 * Children are left out because the button draws both labels itself.
 */
export type FollowButtonProps = Omit<PressableProps, "children" | "style"> & {
  following: boolean
  style?: StyleProp<ViewStyle>
}

/** Shows whether something is followed. Its owner changes that on a press. */
export const FollowButton = ({ following, onPressIn, onPressOut, style, ...rest }: FollowButtonProps) => {
  // The label colour goes to the texts; background and border are left for the animation to blend.
  const { labelColor, ...colors } = useFollowButtonColors({ toggled: following })
  const { feedback, ...pressHandlers } = useButtonFeedback({
    ...colors,
    activeBackgroundColor: "buttonFollowPrimaryBackgroundActive",
    activeBorderColor: "buttonFollowPrimaryBorder",
    scaleX: 0.97,
    onPressIn,
    onPressOut,
  })

  // `rest` comes after the defaults, so an owner can replace the spoken label or the touch margin.
  // The two handlers are named rather than spread, since useButtonFeedback also returns functions
  // that are no props of a pressable. The owner's style comes last and wins over the feedback.
  return (
    <AnimatedPressable
      aria-label={translate(following ? "button.following" : "button.follow")}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      minHeight={SMALL_BUTTON_HEIGHT}
      minWidth={FOLLOW_BUTTON_MIN_WIDTH}
      paddingHorizontal="containerPaddingMd"
      borderWidth={FOLLOW_BUTTON_BORDER_WIDTH}
      hitSlop={8}
      onPressIn={pressHandlers.onPressIn}
      onPressOut={pressHandlers.onPressOut}
      {...rest}
      style={[{ borderRadius: SMALL_BUTTON_RADIUS }, feedback, style]}
    >
      {/* The longer label always takes its room, so that the button keeps its width. */}
      <Text tx="button.following" variant="buttonSm" color={labelColor} opacity={following ? 1 : 0} />
      <Box position="absolute" opacity={following ? 0 : 1}>
        <Text tx="button.follow" variant="buttonSm" color={labelColor} />
      </Box>
    </AnimatedPressable>
  )
}
