import { StyleSheet, View, type ViewStyle } from "react-native"
import { timings } from "@/theme/ThemeIndex"
import type { ListCellProps } from "./ListCellProps"
import { useEntrance } from "./useEntrance"

const DISTANCE = 25

const createEntrance = (delay: number) => {
  if (matchMedia("(prefers-reduced-motion: reduce)").matches) return undefined
  return [styles.entrance, { animationDelay: `${delay}ms` } as ViewStyle]
}

/** As on phones, by the browser's own means: a list that is scrolled draws its cells over and over. */
export const ListCell = ({ index, style, ...rest }: ListCellProps) => {
  const entrance = useEntrance(index, createEntrance)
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
