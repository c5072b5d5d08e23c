import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { easeOutSine } from "@/theme/ThemeIndex"
import { useCoverImageContext } from "../CoverImageContext"
import type { ActionsConfiguration } from "./ActionItem"
import { MenuButton } from "./MenuButton"

const push = { duration: 50, easing: easeOutSine }
const settle = { stiffness: 600, damping: 8, mass: 0.3 }

type FoldedMenuButtonProps = { actions: ActionsConfiguration; foldProgress: SharedValue<number> }

/** Shows once all buttons have folded into it, with a short wiggle from their push. */
export const FoldedMenuButton = ({ actions, foldProgress }: FoldedMenuButtonProps) => {
  const { scrollProgress, coverImgTransitionThreshold } = useCoverImageContext()
  // Buttons that have just loaded begin folded as well: it would flash up, and take the keyboard's focus away with it.
  const isShown = useDerivedValue(
    () => foldProgress.value === 1 && scrollProgress.value > coverImgTransitionThreshold,
  )
  const offset = useSharedValue(0)
  useAnimatedReaction(
    () => isShown.value,
    (isFolded, wasFolded) => {
      if (isFolded === wasFolded) return
      offset.set(isFolded ? withSequence(withTiming(2, push), withSpring(0, settle)) : 0)
    },
  )
  const wiggle = useAnimatedStyle(() => ({
    display: isShown.value ? "flex" : "none",
    transform: [{ translateX: offset.value }],
  }))
  return (
    <AnimatedBox position="absolute" right={0} style={wiggle}>
      <MenuButton {...actions} />
    </AnimatedBox>
  )
}
