import type { PropsWithChildren } from "react"
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { ACTION_BUTTON_DIAMETER } from "@/components/button/ActionButton"

export const ACTION_ITEM_LEFT_MARGIN = 12
export const ACTION_ITEM_FULL_WIDTH = ACTION_BUTTON_DIAMETER + ACTION_ITEM_LEFT_MARGIN

type QuickActionSlotProps = PropsWithChildren<{
  foldProgress: SharedValue<number>
  /** How many buttons lie between this one and the place that all fold into. */
  travelIndex: number
  isFoldable: boolean
}>

/** Slides a button to the row's end, where it gives way to the menu button. */
export const QuickActionSlot = ({
  foldProgress,
  travelIndex,
  isFoldable,
  children,
}: QuickActionSlotProps) => {
  const travel = useAnimatedStyle(() => {
    const progress = foldProgress.value
    return {
      transform: [{ translateX: progress * travelIndex * ACTION_ITEM_FULL_WIDTH }],
      display: isFoldable && progress === 1 ? "none" : "flex",
      pointerEvents: isFoldable && progress > 0 ? "none" : "auto",
    }
  }, [travelIndex, isFoldable])
  return <AnimatedBox style={[{ marginLeft: ACTION_ITEM_LEFT_MARGIN }, travel]}>{children}</AnimatedBox>
}
