import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native"

/** In browsers the sheet keeps its own handling, and reports the scrolling besides. */
export const useSheetScroll = (follow: (offset: number) => void) => ({
  onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => follow(nativeEvent.contentOffset.y),
})
