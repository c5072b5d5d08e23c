import { createAtom } from "mobx"

/** The longest time that a timer can wait. */
const MAX_DELAY = 2 ** 31 - 1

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
