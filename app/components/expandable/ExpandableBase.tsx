/*
 * Animates the height of a clipping container around content that is measured at its natural size.
 * The expand prop drives one shared value, openness, and the container's height, the progress
 * given to the caller and the fold events all derive from it. The measured height is the second
 * shared value; it also decides whether the content counts as taller than the peek.
 */
import { type ReactNode, useEffect } from "react"
import { type LayoutChangeEvent, StyleSheet } from "react-native"
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { easeOutCubic, timings } from "@/theme/ThemeIndex"
import { getFoldedStyle } from "./getFoldedStyle"
import { useFoldEvents } from "./useFoldEvents"

const ANIMATION = { duration: timings.quick, easing: easeOutCubic }

export type ExpandableProps = Omit<BoxProps, "children" | "onLayout"> & {
  expand: boolean
  /** How much of the content shows while it is closed. */
  peekHeight?: number
  /** Follows the opening, from 0 to 1. */
  progress?: SharedValue<number>
  /** Told whether the content is taller than the peek, once it is measured. */
  isExpandable?: SharedValue<boolean | undefined>
  onExpand?: () => void
  onCollapse?: () => void
  onLayout?: (event: LayoutChangeEvent) => void
  children?: ReactNode
}

export const ExpandableBase = ({
  expand,
  peekHeight = 0,
  progress,
  isExpandable,
  onExpand,
  onCollapse,
  onLayout,
  children,
  style,
  ...rest
}: ExpandableProps) => {
  // Starting at the end that matches the first expand keeps a section that is open from the outset
  // from unfolding on mount.
  const openness = useSharedValue(expand ? 1 : 0)
  const contentHeight = useSharedValue(0)
  useEffect(() => {
    openness.set(withTiming(expand ? 1 : 0, ANIMATION))
  }, [expand, openness])

  useAnimatedReaction(
    () => openness.value,
    (value) => progress?.set(value),
    [progress],
  )
  // A height of 0 stands for not measured yet, so nothing is reported then and isExpandable keeps
  // the value it had.
  useAnimatedReaction(
    () => (contentHeight.value ? contentHeight.value > peekHeight : undefined),
    (isTaller) => {
      if (isTaller !== undefined) isExpandable?.set(isTaller)
    },
    [isExpandable, peekHeight],
  )
  useFoldEvents(openness, expand, { onExpand, onCollapse })

  // With content of 300 and a peek of 100, half open gives 100 + 0.5 * 200 = 200. Content of 60 is
  // below that peek, so its height stays 60 however open it is.
  const container = useAnimatedStyle(() => {
    const collapsedHeight = Math.min(contentHeight.value, peekHeight)
    return {
      height: collapsedHeight + openness.value * (contentHeight.value - collapsedHeight),
      opacity: openness.value === 0 && collapsedHeight === 0 ? 0 : 1,
    }
  }, [peekHeight])

  // With a peek, part of the content remains in view, so it must not be hidden from assistive
  // technology.
  const isFolded = !expand && peekHeight === 0
  return (
    <AnimatedBox overflow="hidden" aria-hidden={isFolded} style={[getFoldedStyle(isFolded), container]}>
      <Box
        {...rest}
        style={[styles.content, style]}
        onLayout={(event) => {
          contentHeight.set(event.nativeEvent.layout.height)
          onLayout?.(event)
        }}
      >
        {children}
      </Box>
    </AnimatedBox>
  )
}

/**
 * Absolute placement keeps the content out of the container's layout, so the measured height
 * doesn't shrink with the fold.
 */
const styles = StyleSheet.create({ content: { position: "absolute", top: 0, left: 0, right: 0 } })
