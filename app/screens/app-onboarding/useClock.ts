import { useEffect } from "react"
import { Easing, useSharedValue, withTiming } from "react-native-reanimated"
import { useEvent } from "@/utils/useEvent"

/** Counts the milliseconds from when it is started. With reduced motion it is at its end at once. */
export const useClock = (isRunning: boolean, end: number) => {
  const time = useSharedValue(0)
  const start = useEvent(() => time.set(withTiming(end, { duration: end, easing: Easing.linear })))
  useEffect(() => {
    if (isRunning) start()
  }, [isRunning, start])
  return time
}
