import { useReducedMotion } from "react-native-reanimated"
import { VectorAnimation } from "@/platform/vectorAnimation/VectorAnimation"
import type { VectorAnimationProps } from "@/platform/vectorAnimation/contract"
import { confettiBurst, confettiRain } from "./confettiAnimations"

const animations = { burst: confettiBurst, rain: confettiRain }

type ConfettiProps = Pick<VectorAnimationProps, "style"> & {
  /** From one point, or over the whole frame. */
  kind: keyof typeof animations
}

/** Paper pieces for a happy moment. Students who want less motion go without. */
export const Confetti = ({ kind, style }: ConfettiProps) =>
  useReducedMotion() ? null : (
    <VectorAnimation
      animation={animations[kind]}
      resizeMode={kind === "rain" ? "cover" : "contain"}
      style={style}
    />
  )
