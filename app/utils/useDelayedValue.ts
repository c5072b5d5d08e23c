import { compareStructural } from "mobx"
import { useEffect, useRef, useState } from "react"

import { Time } from "./Time"

/** Follows the input once it has stayed the same for the delay. */
export const useDelayedValue = <Value>(
  input: Value,
  { delay = 1.5 * Time.SECOND }: { delay?: number } = {},
  initialOutput: Value = input,
): Value => {
  const lastInput = useRef(input)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [output, setOutput] = useState(initialOutput)

  useEffect(() => {
    // An equal value made anew by the next render leaves the wait as it is.
    if (compareStructural(input, lastInput.current)) return
    lastInput.current = input
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setOutput(() => input), delay)
  }, [input, delay])

  useEffect(() => () => clearTimeout(timer.current), [delay])

  return output
}
