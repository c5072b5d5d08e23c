/*
 * Draws the bubble of a tooltip, with its text, its triangle and a gentle bobbing motion. The
 * outer box fills its parent but takes no touches itself, while the remaining box props, such as
 * the style with the bubble's place, go to the box inside it. A tap and the timeout both end in
 * onDismiss, and hiding the bubble is left to the caller.
 */
import { type ReactElement, useEffect } from "react"
import { type LayoutChangeEvent, StyleSheet, View } from "react-native"
import {
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSpring,
} from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { Highlight } from "@/components/highlight/Highlight"
import { Pressable } from "@/components/pressable/Pressable"
import type { TextContent } from "@/components/text/textContent"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { timings } from "@/theme/ThemeIndex"
import { logger, useViewLogger } from "@/utils/logger/LoggerIndex"
import { useTimeout } from "@/utils/useTimeout"
import { TOOLTIP_MAX_WIDTH, TOOLTIP_PADDING_VERTICAL } from "./tooltipPlacement"
import { styles } from "./tooltipStyles"

const BOB_HEIGHT = 3
const BOB_SPRING = { stiffness: 30, damping: 13, mass: 2.7 }

/**
 * The transition helper has already set a duration, which this one replaces. Its easing stays.
 */
const entering = detailSectionTransition(FadeIn)?.duration(timings.bambi)
const exiting = detailSectionTransition(FadeOut)?.duration(timings.bambi)

export type TooltipContentProps = Omit<BoxProps, "children" | "onLayout"> &
  TextContent & {
    /** Drawn in place of the bubble's own triangle. */
    Pointer?: ReactElement
    /**
     * Turns the built-in triangle upside down. It changes nothing when a Pointer is given.
     */
    isDown?: boolean
    /**
     * Called after a tap and when the timeout runs out, so it can come more than once if the
     * bubble stays mounted.
     */
    onDismiss?: () => void
    /**
     * Reports the pressable bubble alone, without triangle or surrounding box.
     */
    onLayout?: (event: LayoutChangeEvent) => void
    recordId?: string
    timeout?: number
  }

/** The bubble of a tooltip. */
export const TooltipContent = ({
  Pointer,
  tx,
  txOptions,
  text,
  isDown = false,
  onDismiss,
  onLayout,
  recordId,
  timeout,
  ...rest
}: TooltipContentProps) => {
  useViewLogger(recordId ?? "", undefined, undefined, [recordId])
  // Calls onDismiss directly rather than through dismiss, so that running out of time isn't
  // recorded as a user's action.
  useTimeout(timeout, () => onDismiss?.())

  const bob = useSharedValue(0)
  useEffect(() => {
    // The -1 repeats without end and the true reverses every other round, so the bubble swings
    // back and forth instead of jumping to its start.
    bob.value = withRepeat(withSpring(1, BOB_SPRING), -1, true)
  }, [bob])
  const bobStyle = useAnimatedStyle(() => ({ transform: [{ translateY: BOB_HEIGHT * bob.value }] }))

  const dismiss = () => {
    onDismiss?.()
    if (recordId) logger.recordUserAction(`dismiss_${recordId}`)
  }

  return (
    <AnimatedBox
      entering={entering}
      exiting={exiting}
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, bobStyle]}
    >
      {Pointer}
      <Box alignItems="center" {...rest}>
        {!Pointer && <View style={[styles.triangle, isDown && styles.down]} />}
        <Pressable
          flexShrink={1}
          maxWidth={TOOLTIP_MAX_WIDTH}
          paddingTop={TOOLTIP_PADDING_VERTICAL}
          paddingHorizontal="containerPaddingMd"
          backgroundColor="tooltipBackground"
          borderRadius="xs"
          style={styles.tooltip}
          onPress={dismiss}
          onLayout={onLayout}
        >
          <Highlight
            {...{ tx, txOptions, text }}
            variant="bodyMd"
            color="tooltipText"
            highlightProps={{ variant: "bodyMdBold" }}
          />
        </Pressable>
      </Box>
    </AnimatedBox>
  )
}
