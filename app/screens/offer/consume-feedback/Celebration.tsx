/*
 * Renders nothing for 300 ms after mounting, then rains confetti over its parent.
 */
import { useEffect, useState } from "react"
import { StyleSheet } from "react-native"
import { Confetti } from "@/components/ComponentsIndex"

/** The screen has arrived by then. */
const DELAY = 300

export const Celebration = () => {
  const [hasBegun, setHasBegun] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setHasBegun(true), DELAY)
    // Stops a timer that is still running when the component unmounts.
    return () => clearTimeout(timer)
  }, [])
  return hasBegun && <Confetti kind="rain" style={StyleSheet.absoluteFill} />
}
