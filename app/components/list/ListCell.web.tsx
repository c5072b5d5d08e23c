import { useState } from "react"
import { StyleSheet, View, type ViewStyle } from "react-native"
import { timings } from "@/theme/ThemeIndex"
import { getCascadeDelay } from "./cascade"
import type { ListCellProps } from "./ListCellProps"

const DISTANCE = 25

const getEntrance = (index: number) => {
  if (matchMedia("(prefers-reduced-motion: reduce)").matches) return undefined
  return [styles.entrance, { animationDelay: `${getCascadeDelay(index)}ms` } as ViewStyle]
}

/** As on phones, by the browser's own means: a list that is scrolled draws its cells over and over. */
export const ListCell = ({ index, style, ...rest }: ListCellProps) => {
  const [entrance] = useState(() => getEntrance(index))
  return <View {...rest} style={[style, entrance]} />
}

const styles = StyleSheet.create({
  entrance: {
    animationKeyframes: { from: { opacity: 0, transform: [{ translateY: DISTANCE }] } },
    animationDuration: `${timings.bambi}ms`,
    animationTimingFunction: "cubic-bezier(0.33, 1, 0.68, 1)",
    animationFillMode: "backwards",
  } as ViewStyle,
})
