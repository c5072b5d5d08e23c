import { type RefObject, useState } from "react"
import type { FlatList, LayoutChangeEvent } from "react-native"
import { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { useKeyboardAnimation } from "@/platform/keyboard/useKeyboardAnimation"

/** As close to the start, a list stays there when rows arrive. */
export const START_DISTANCE = 200
const REPLY_SCROLL_DELAY = 200

/** What a thread knows of its size and its scrolling, for all that moves along with it. */
export const useThreadScroll = (listRef: RefObject<FlatList | null>, onScroll: () => void) => {
  const keyboard = useKeyboardAnimation()
  const scrollProgress = useSharedValue(0)
  const isScrolling = useSharedValue(false)
  const containerHeight = useSharedValue(0)
  const contentHeight = useSharedValue(0)
  const [isTallerThanList, setIsTallerThanList] = useState(false)

  const scrollHandler = useAnimatedScrollHandler({
    onBeginDrag: () => {
      isScrolling.value = true
    },
    onScroll: (event) => {
      scrollProgress.value = event.contentOffset.y
      scheduleOnRN(onScroll)
    },
    onEndDrag: (event) => {
      if (!event.velocity?.y) isScrolling.value = false
    },
    onMomentumEnd: () => {
      isScrolling.value = false
    },
  })

  /** With the keyboard up, the list is lower than it will be. */
  const measure = (height: typeof contentHeight, value: number) => {
    if (keyboard.height.get() !== 0) return
    height.set(value)
    setIsTallerThanList(contentHeight.get() > containerHeight.get())
  }

  return {
    keyboard,
    isTallerThanList,
    position: { scrollProgress, isScrolling, containerHeight, contentHeight },
    handlers: {
      onScroll: scrollHandler,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure(containerHeight, nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => measure(contentHeight, height),
    },
    /** Whoever reads far down gets to see what they have written. */
    showReply: () => {
      if (contentHeight.get() <= containerHeight.get() || scrollProgress.get() <= START_DISTANCE) return
      setTimeout(
        () => listRef.current?.scrollToOffset({ offset: contentHeight.get(), animated: true }),
        REPLY_SCROLL_DELAY,
      )
    },
  }
}

export type ThreadPosition = ReturnType<typeof useThreadScroll>["position"]
