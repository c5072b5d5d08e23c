import { useWindowDimensions } from "react-native"
import { SEARCH_HEADER_HEIGHT_WITH_PADDING } from "@/theme/ThemeIndex"

/** The size of a list that fills a main screen below its search header. */
export const useMainScreenListSize = () => {
  const { width, height } = useWindowDimensions()
  return { height: height - SEARCH_HEADER_HEIGHT_WITH_PADDING, width }
}
