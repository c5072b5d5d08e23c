import { createAtom } from "mobx"

import { Time } from "@/utils/Time"

/** Android's timers stand still while the phone sleeps: a long wait is looked at again by the clock. */
const MAX_DELAY = Time.MINUTE

/** Tells whether a time has passed. Whoever observes the answer learns when it changes. */
export const hasPassed = (time: number) => {
  const timeLeft = time - Date.now()
  if (timeLeft < 0) return true

  let timer: ReturnType<typeof setTimeout> | undefined
  const change = createAtom(
    "time",
    () => {
      timer = setTimeout(() => change.reportChanged(), Math.min(timeLeft + 1, MAX_DELAY))
    },
    () => clearTimeout(timer),
  )
  change.reportObserved()
  return false
}
