import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { easeOutSine } from "@/theme/ThemeIndex"
import type { ActionsConfiguration } from "./ActionItem"
import { MenuButton } from "./MenuButton"

const push = { duration: 50, easing: easeOutSine }
const settle = { stiffness: 600, damping: 8, mass: 0.3 }

type FoldedMenuButtonProps = { actions: ActionsConfiguration; foldProgress: SharedValue<number> }

/** Shows once all buttons have folded into it, with a short wiggle from their push. */
export const FoldedMenuButton = ({ actions, foldProgress }: FoldedMenuButtonProps) => {
  const offset = useSharedValue(0)
  useAnimatedReaction(
    () => foldProgress.value === 1,
    (isFolded, wasFolded) => {
      if (isFolded === wasFolded) return
      offset.set(isFolded ? withSequence(withTiming(2, push), withSpring(0, settle)) : 0)
    },
  )
  const wiggle = useAnimatedStyle(() => ({
    display: foldProgress.value === 1 ? "flex" : "none",
    transform: [{ translateX: offset.value }],
  }))
  return (
    <AnimatedBox position="absolute" right={0} style={wiggle}>
      <MenuButton {...actions} />
    </AnimatedBox>
  )
}
