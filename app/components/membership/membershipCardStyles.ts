import { StyleSheet } from "react-native"

/** Darkens a card's picture, so that the texts on it can be read. */
export const GRADIENT = {
  start: { x: 0.5, y: 1 },
  end: { x: 0.5, y: 0 },
  colors: ["rgba(0, 0, 0, 0.5)", "rgba(0, 0, 0, 0.8)"],
  locations: [0, 0.36],
} as const

export const styles = StyleSheet.create({
  gradientContainer: { flexDirection: "column", justifyContent: "space-between", alignItems: "center" },
})
