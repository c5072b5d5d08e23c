/*
 * Draws a button with a gradient ring whose label and colours follow the connected flag. It holds
 * no connection state: presses go to the owner, which passes a new flag back.
 */
import type { StyleProp, ViewStyle } from "react-native"
import { LinearGradient } from "expo-linear-gradient"
import { Box } from "@/components/box/Box"
import { FOLLOW_BUTTON_MIN_WIDTH } from "@/components/button/FollowButton"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"
import { borderGradient, SMALL_BUTTON_HEIGHT, SMALL_BUTTON_RADIUS } from "@/theme/ThemeIndex"
import { useConnectButtonColors } from "./useConnectButtonColors"

/**
 * The gradient shows as a ring because it is padded by this much around the inner box. The box's
 * minimum height is therefore reduced by twice the width and its radius by once, which keeps the
 * outer minimum at SMALL_BUTTON_HEIGHT and the corners parallel.
 */
const RING_WIDTH = 2

type Props = Omit<PressableProps, "children" | "style"> & {
  connected: boolean
  /**
   * Narrowed to a plain style, so that it can be merged with the feedback's in an array.
   */
  style?: StyleProp<ViewStyle>
}

/** Shows whether the student is connected with a company. Its owner changes that on a press. */
export const ConnectButton = ({ connected, onPressIn, onPressOut, style, ...rest }: Props) => {
  const { backgroundColor, labelColor } = useConnectButtonColors({ toggled: connected })
  // The owner's onPressIn and onPressOut pass through the feedback hook; left in rest, they would
  // replace its handlers.
  const { feedback, ...pressHandlers } = useFeedback({ scaleX: 0.97, scaleY: 1, onPressIn, onPressOut })

  // Both labels are always mounted, one of them transparent, so the aria-label says which one
  // holds. The owner's style comes last and wins over the feedback where both set the same
  // property.
  return (
    <AnimatedPressable
      aria-label={translate(connected ? "button.connected" : "button.connect")}
      hitSlop={8}
      {...pressHandlers}
      {...rest}
      style={[feedback, style]}
    >
      <LinearGradient {...borderGradient} style={{ borderRadius: SMALL_BUTTON_RADIUS, padding: RING_WIDTH }}>
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          minHeight={SMALL_BUTTON_HEIGHT - 2 * RING_WIDTH}
          minWidth={FOLLOW_BUTTON_MIN_WIDTH}
          paddingHorizontal="containerPaddingMd"
          backgroundColor={backgroundColor}
          style={{ borderRadius: SMALL_BUTTON_RADIUS - RING_WIDTH }}
        >
          {/* The longer label always takes its room, so that the button keeps its width. */}
          <Text tx="button.connected" variant="buttonSm" color={labelColor} opacity={connected ? 1 : 0} />
          <Box position="absolute" opacity={connected ? 0 : 1}>
            <Text tx="button.connect" variant="buttonSm" color={labelColor} />
          </Box>
        </Box>
      </LinearGradient>
    </AnimatedPressable>
  )
}
