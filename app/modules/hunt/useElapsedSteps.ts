import { useEffect, useState } from "react"

/** Counts how many of the times, in milliseconds since the component appeared, have passed. */
export const useElapsedSteps = (times: readonly number[]) => {
  const [count, setCount] = useState(0)
  useEffect(() => {
    const timers = times.map((time, index) => setTimeout(() => setCount(index + 1), time))
    return () => timers.forEach(clearTimeout)
  }, [times])
  return count
}
