/*
 * Covers its parent with a view that claims touches and adds a burst of confetti for each. Taps
 * are only ever appended, so the index is a stable key and earlier bursts aren't mounted again.
 */
import { useState } from "react"
import { StyleSheet, useWindowDimensions, View } from "react-native"
import { Confetti } from "@/components/ComponentsIndex"

type Point = { x: number; y: number }

/** Answers each tap with confetti, where the finger is. */
export const TapFeedback = () => {
  const { width: size } = useWindowDimensions()
  const [taps, setTaps] = useState<Point[]>([])
  // Half the burst's size, to centre it: in a window 390 wide, a tap at 100, 50 gives left -95 and
  // top -145.
  const centre = size / 2

  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent: { locationX: x, locationY: y } }) =>
        setTaps((earlier) => [...earlier, { x, y }])
      }
    >
      {taps.map(({ x, y }, index) => (
        <Confetti
          key={index}
          kind="burst"
          style={[styles.burst, { left: x - centre, top: y - centre, width: size, height: size }]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ burst: { position: "absolute" } })
