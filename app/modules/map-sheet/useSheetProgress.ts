import { useState } from "react"
import { type SharedValue, useDerivedValue, useSharedValue } from "react-native-reanimated"
import { WINDOW_HEIGHT } from "@/theme/ThemeIndex"
import { PEAK_INDEX } from "./mapSheetLayout"

export type SheetProgress = {
  /** Where the sheet stands between its positions. */
  panProgress: SharedValue<number>
  /** The sheet's upper edge. */
  sheetPosition: SharedValue<number>
  /** How far the content has scrolled in the fully open sheet. */
  scrollProgress: SharedValue<number>
  /** `panProgress`, but that of the fully open sheet while the content is scrolled. */
  headerProgress: SharedValue<number>
}

/** What the moving parts of a sheet follow, frame by frame. */
export const useSheetProgress = (): SheetProgress => {
  const panProgress = useSharedValue(0)
  const sheetPosition = useSharedValue(WINDOW_HEIGHT)
  const scrollProgress = useSharedValue(0)
  const headerProgress = useDerivedValue(() => (scrollProgress.value === 0 ? panProgress.value : PEAK_INDEX))
  const [progress] = useState({ panProgress, sheetPosition, scrollProgress, headerProgress })
  return progress
}
