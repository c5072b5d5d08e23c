import { useState } from "react"
import { Time } from "@/utils/Time"
import { useTimeout } from "@/utils/useTimeout"

/** Turns true a moment after the list has come, for the map to load behind it. */
export const usePrerenderMap = () => {
  const [isDue, setIsDue] = useState(false)
  useTimeout(2 * Time.SECOND, () => setIsDue(true))
  return isDue
}
