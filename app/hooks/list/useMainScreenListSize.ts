import { useWindowDimensions } from "react-native"
import { SEARCH_HEADER_HEIGHT_WITH_PADDING, WINDOW_HEIGHT } from "@/theme/ThemeIndex"

/** The size of a list that fills a main screen below its search header. */
export const useMainScreenListSize = () => {
  const { width } = useWindowDimensions()
  return { height: WINDOW_HEIGHT - SEARCH_HEADER_HEIGHT_WITH_PADDING, width }
}
