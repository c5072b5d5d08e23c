/*
 * Draws placeholder shapes where a card has its logo, texts, badges and buttons, and lets the
 * whole card swell and shrink without end. An effect starts the animation on a shared value and an
 * animated style reads it, so the pulse goes on without React rendering again.
 */
import { memo, useEffect } from "react"
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"
import { easeInOutSine } from "@/theme/ThemeIndex"

const STAGGER = 100
/**
 * The rest before each pulse. With growth and return, a cycle lasts 750 + 450 + 300 = 1500 ms.
 */
const PAUSE = 750
const GROWTH = { duration: 450, easing: easeInOutSine }
const RETURN = { duration: 300, easing: easeInOutSine }
const MAX_SCALE = 1.035
const LOGO_SIZE = 56

const Bar = (props: BoxProps) => <Box borderRadius="xs" {...props} />

/** The outline of a card that is still loading. `index` is its place in the column: the cards pulse in turn. */
export const CardSkeleton = memo(({ index }: { index: number }) => {
  const scale = useSharedValue(1)
  // The stagger stands outside the repeat and so counts only once: the card with index 2 starts
  // 200 ms after the first and stays 200 ms behind. Inside the repeat it would lengthen that
  // card's cycle to 1700 ms, and the cards would drift apart. The pulse ends at 1, where it began,
  // so repeating it causes no jump.
  useEffect(() => {
    const pulse = withSequence(withDelay(PAUSE, withTiming(MAX_SCALE, GROWTH)), withTiming(1, RETURN))
    scale.set(withDelay(index * STAGGER, withRepeat(pulse, -1)))
  }, [index, scale])
  const pulsing = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }))

  return (
    <AnimatedBox aria-hidden flexDirection="row" height={121} padding="containerPaddingMd" style={pulsing}>
      <Box flex={1} justifyContent="space-between">
        <Box flexDirection="row" gap="relatedContentMargin">
          <Box
            width={LOGO_SIZE}
            height={LOGO_SIZE}
            backgroundColor="skeletonSecondary"
            style={{ borderRadius: LOGO_SIZE / 2 }}
          />
          <Box flex={1} gap="relatedContentMargin">
            <Bar height={21} width="81%" backgroundColor="skeletonTertiary" />
            <Bar height={21} width="63%" backgroundColor="skeletonTertiary" />
          </Box>
        </Box>
        <Box flexDirection="row" gap="relatedContentMargin">
          <Bar height={25} width="24%" backgroundColor="skeletonPrimary" />
          <Bar height={25} width="19.5%" backgroundColor="skeletonPrimary" />
        </Box>
      </Box>
      <Box justifyContent="space-between">
        <Icon name="ellipsis-vertical" color="skeletonPrimary" />
        <Icon name="bookmark" color="skeletonPrimary" />
      </Box>
    </AnimatedBox>
  )
})
// The arrow function goes straight into `memo` and has no name of its own for React's tools to
// show.
CardSkeleton.displayName = "CardSkeleton"
