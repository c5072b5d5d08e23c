import type { ScaledSize } from "react-native"

const MOST_OF_WINDOW = 2 / 3

/** For what grows with the window's width: a wide window would show nothing else otherwise. */
export const limitHeight = (height: number, window: Pick<ScaledSize, "height">) =>
  Math.min(height, MOST_OF_WINDOW * window.height)
