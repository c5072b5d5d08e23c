import { useEffect } from "react"
import { Easing, useSharedValue, withTiming } from "react-native-reanimated"

/** Counts the milliseconds from when it is started. With reduced motion it is at its end at once. */
export const useClock = (isRunning: boolean, end: number) => {
  const time = useSharedValue(0)
  useEffect(() => {
    if (isRunning) time.set(withTiming(end, { duration: end, easing: Easing.linear }))
  }, [isRunning])
  return time
}
