import { comparer } from "mobx"
import { useEffect, useRef, useState } from "react"

import { Time } from "./Time"

/** Follows the input once it has stayed the same for the delay. */
export const useDelayedValue = <Value>(
  input: Value,
  { delay = 1.5 * Time.SECOND }: { delay?: number } = {},
  initialOutput: Value = input,
): Value => {
  const lastInput = useRef(input)
  const [output, setOutput] = useState(initialOutput)

  useEffect(() => {
    if (comparer.structural(input, lastInput.current)) return
    lastInput.current = input
    const timer = setTimeout(() => setOutput(() => input), delay)
    return () => clearTimeout(timer)
  }, [input, delay])

  return output
}
