/*
 * Draws an underlined text in a pressable inside a row. A touch starts the feedback from
 * useFeedback at once, while the action waits in usePressAfterFeedback. Without onPress the text
 * looks the same but takes no touches.
 */
import type { GestureResponderEvent } from "react-native"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text, type TextProps } from "@/components/text/Text"
import type { TextContent } from "@/components/text/textContent"
import { useFeedback } from "@/hooks/useFeedback"
import type { ReColor } from "@/theme/ThemeIndex"
import { usePressAfterFeedback } from "./usePressAfterFeedback"

/**
 * `textAlign` places the whole link within its row, so each side becomes a justifyContent value.
 */
const alignments = { left: "flex-start", center: "center", right: "flex-end" } as const

/** Makes a line of small text 44 points high to the touch. */
const HIT_SLOP = { top: 14, bottom: 14, left: 8, right: 8 }

type PressHandler = (event: GestureResponderEvent) => void

/**
 * `hitSlop` is taken out of BoxProps because it goes to the pressable, not to the box around it.
 */
export type PressableTextProps = Omit<BoxProps, "children" | "hitSlop"> &
  TextContent & {
    variant?: TextProps["variant"]
    color?: ReColor
    textAlign?: keyof typeof alignments
    hitSlop?: PressableProps["hitSlop"]
    onPress?: PressHandler
    onPressIn?: PressHandler
    onPressOut?: PressHandler
    textStyle?: TextProps["style"]
  }

/** An underlined text of one line that acts as a link. */
export const PressableText = ({
  tx,
  txOptions,
  text,
  variant = "bodySm",
  color = "textSecondary",
  textAlign,
  hitSlop = HIT_SLOP,
  onPress,
  onPressIn,
  onPressOut,
  style,
  textStyle,
  ...rest
}: PressableTextProps) => {
  const { feedback, ...pressHandlers } = useFeedback({ scale: 0.97, onPressIn, onPressOut })
  const pressAfterFeedback = usePressAfterFeedback(onPress)

  // `rest` and `style` land on the outer box, `textStyle` on the text. maxWidth and flexShrink let
  // a long text shrink to the row, where numberOfLines cuts it off. The feedback sits on the box
  // with the border, so that the underline moves with the text.
  return (
    <Box
      flexDirection="row"
      maxWidth="100%"
      justifyContent={textAlign && alignments[textAlign]}
      {...rest}
      style={[{ paddingVertical: 4 }, style]}
    >
      <Pressable
        role="link"
        flexShrink={1}
        hitSlop={hitSlop}
        {...pressHandlers}
        onPress={onPress && pressAfterFeedback}
        pointerEvents={onPress ? undefined : "none"}
      >
        <AnimatedBox borderBottomWidth={1} borderColor={color} style={feedback}>
          <Text
            {...{ tx, txOptions, text, variant, color }}
            numberOfLines={1}
            style={[{ marginVertical: -2.5 }, textStyle]}
          />
        </AnimatedBox>
      </Pressable>
    </Box>
  )
}
