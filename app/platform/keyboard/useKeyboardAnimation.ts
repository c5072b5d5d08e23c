import { useKeyboardHandler } from "react-native-keyboard-controller"
import { useSharedValue } from "react-native-reanimated"

type Position = { height: number; progress: number }

/** Where the keyboard stands: its height, and 0 to 1 for how far it has come up. */
export const useKeyboardAnimation = () => {
  const height = useSharedValue(0)
  const progress = useSharedValue(0)
  // Usually the start tells where the keyboard will end up. One that turns round midway is followed by the frame.
  const shouldUseOnMoveHandler = useSharedValue(false)

  const take = (position: Position) => {
    "worklet"
    height.value = position.height
    progress.value = position.progress
  }
  useKeyboardHandler(
    {
      onStart: (event) => {
        "worklet"
        const isUnderWay = progress.value > 0 && progress.value < 1
        if (isUnderWay && event.height !== 0) shouldUseOnMoveHandler.value = true
        else take(event)
      },
      onInteractive: (event) => {
        "worklet"
        take(event)
      },
      onMove: (event) => {
        "worklet"
        if (shouldUseOnMoveHandler.value) take(event)
      },
      onEnd: (event) => {
        "worklet"
        take(event)
        shouldUseOnMoveHandler.value = false
      },
    },
    [],
  )
  return { height, progress }
}
