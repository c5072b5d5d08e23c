import { useWindowDimensions } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import {
  EXTENSION_HEIGHT,
  HEADER_WITH_CHIN_HEIGHT,
  TAB_BAR_HEIGHT,
  TAB_VIEW_BAR_HEIGHT,
} from "@/theme/ThemeIndex"
import { SHEET_SHADOW_RADIUS } from "./mapSheetLayout"

/** The two heights of a sheet over a map of the career tab. The lower one leaves a strip of the map free. */
export const useSheetHeights = (mapStripHeight: number) => {
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const full = height - top - TAB_BAR_HEIGHT - bottom + SHEET_SHADOW_RADIUS
  const peek = full - (HEADER_WITH_CHIN_HEIGHT + EXTENSION_HEIGHT + TAB_VIEW_BAR_HEIGHT + mapStripHeight)
  return { peek, full }
}
