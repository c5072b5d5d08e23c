import { createContext } from "react"
import type { SharedValue } from "react-native-reanimated"

export type Frame = { x: number; y: number; width: number; height: number }
export type Endpoint = {
  measure(onMeasured: (frame: Frame) => void): void
  /** Sends the element to where its counterpart on the other screen stands. */
  travelTo(own: Frame, other: Frame): void
}

export type SharedTransition = {
  /** From 0, with the upper screen closed, to 1, with it open. */
  progress: SharedValue<number>
  isUpper: boolean
  /** The elements of the lower screen by their tags. */
  lowerElements: Map<string, Endpoint>
}

export const SharedTransitionContext = createContext<SharedTransition | null>(null)
