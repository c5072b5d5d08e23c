/*
 * Draws a reaction's picture centred in a bordered circle, with radius and picture both derived
 * from `size`. At 22 the radius is 11 and the picture 16 wide.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import type { ReactionType } from "@/services/api/reaction/reactionTypes"
import type { ReColor } from "@/theme/ThemeIndex"
import { ReactionIcon } from "./ReactionIcon"
import { EMOTION_DEFAULT_SIZE, EMOTION_ICON_CONTAINER_RATIO } from "./reactionLayout"

/**
 * Box props and `style` are applied after the defaults and win over them, which lets a group add
 * margins and stacking.
 */
export type EmotionProps = Omit<BoxProps, "children" | "borderColor"> & {
  reaction: ReactionType
  /** The user's own. */
  toggled?: boolean
  size?: number
  /**
   * Shows only while `toggled` is false, as the accent colour replaces it.
   */
  borderColor?: ReColor
}

/** A reaction in a circle. */
export const Emotion = ({
  reaction,
  toggled = false,
  size = EMOTION_DEFAULT_SIZE,
  borderColor = "emotionBorder",
  style,
  ...rest
}: EmotionProps) => (
  <Box
    width={size}
    height={size}
    alignItems="center"
    justifyContent="center"
    backgroundColor="background"
    borderWidth={1}
    borderColor={toggled ? "accentPrimary" : borderColor}
    {...rest}
    style={[{ borderRadius: size / 2 }, style]}
  >
    <ReactionIcon name={reaction} size={EMOTION_ICON_CONTAINER_RATIO * size} />
  </Box>
)
