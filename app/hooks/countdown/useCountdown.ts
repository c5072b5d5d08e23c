/*
 * Keeps the present time as state and derives the rest from it on each render: the time left,
 * whether the countdown runs or is over, and the tick period. An interval renews that time while
 * the countdown runs, and a change of period replaces the interval.
 */
import { useEffect, useReducer, useState } from "react"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { type CountdownOptions, getCountdownText, getTickPeriod } from "./countdownText"

/** A text that counts down to a date, redrawn only as often as it changes. `onEnd` is called once the date has passed. */
export const useCountdown = (
  date: Date | null | undefined,
  onEnd?: (() => void) | null,
  options: CountdownOptions = {},
) => {
  const target = date?.getTime()
  // `Date.now` ignores the arguments that a reducer gets, so each `tick` stores the present time.
  const [now, tick] = useReducer(Date.now, undefined, Date.now)
  const [countedTarget, setCountedTarget] = useState(target)
  // Set during rendering, so React renders again before it shows a new date measured against an
  // old time.
  if (target !== countedTarget) {
    setCountedTarget(target)
    tick()
  }
  const timeLeft = target === undefined ? undefined : target - now
  const isRunning = timeLeft !== undefined && timeLeft >= 0
  const isOver = timeLeft !== undefined && !isRunning
  const period = getTickPeriod(timeLeft, options.minFrequency)

  useEffect(() => {
    if (!isRunning) return
    const timer = setInterval(tick, period)
    return () => clearInterval(timer)
  }, [isRunning, period])

  const latestEnd = useSyncedRef(onEnd)
  useEffect(() => {
    // The target is a dependency so that going from one passed date to another calls `onEnd`
    // again.
    if (isOver) latestEnd.current?.()
  }, [isOver, target, latestEnd])

  return target === undefined || timeLeft === undefined ? "" : getCountdownText(target, timeLeft, options)
}
