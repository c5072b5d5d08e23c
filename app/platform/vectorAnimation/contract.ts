import type { ComponentType } from "react"
import type { ViewProps } from "react-native"
import type { AnimationObject } from "lottie-react-native"

export type VectorAnimationProps = {
  animation: AnimationObject
  /** "cover" fills the frame and cuts off what stands out. */
  resizeMode?: "contain" | "cover"
  style?: ViewProps["style"]
}

/** Plays an animation once, from the start. It takes no touches. */
export type VectorAnimation = ComponentType<VectorAnimationProps>
