/*
 * Passes the content's scroll offset into the shared sheet progress, filtered by how far the sheet
 * is open.
 */
import { type PropsWithChildren, useCallback, useEffect } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import type { AnimatedStyle } from "react-native-reanimated"
import { BottomSheetScrollView } from "@/platform/bottomSheet/bottomSheet"
import { useSheetScroll } from "@/platform/bottomSheet/useSheetScroll"
import { PEAK_INDEX } from "./mapSheetLayout"
import type { SheetProgress } from "./useSheetProgress"

type SheetScrollViewProps = PropsWithChildren<{
  progress: SheetProgress
  style?: StyleProp<AnimatedStyle<ViewStyle>>
}>

/** Scrolling counts only in the fully open sheet, while a return to the top always does. */
export const SheetScrollView = ({ progress, style, children }: SheetScrollViewProps) => {
  const { panProgress, scrollProgress } = progress
  const follow = useCallback(
    (offset: number) => {
      "worklet"
      // An offset of 30 is dropped while panProgress is 0.6 and stored once it is 1. Zero passes
      // at any position, since headerProgress stays at PEAK_INDEX until scrollProgress is back at
      // 0.
      if (panProgress.value >= PEAK_INDEX || offset === 0) scrollProgress.set(offset)
    },
    [panProgress, scrollProgress],
  )
  const scrollProps = useSheetScroll(follow)

  // The progress belongs to the caller and can outlive this view, so an offset left by earlier
  // content is cleared on mount.
  useEffect(() => scrollProgress.set(0), [scrollProgress])

  return (
    <BottomSheetScrollView style={style as StyleProp<ViewStyle>} {...scrollProps}>
      {children}
    </BottomSheetScrollView>
  )
}
