import { useCallback } from "react"
import { type ScrollEventsHandlersHookType, useScrollEventsHandlersDefault } from "@gorhom/bottom-sheet"

/** Properties of a sheet's scroll view by which a worklet follows its offset. */
export const useSheetScroll = (follow: (offset: number) => void) => {
  // With the library's own handling, which keeps the sheet in place while its content scrolls.
  const useScrollEvents: ScrollEventsHandlersHookType = (scrollable, contentOffset) => {
    const handlers = useScrollEventsHandlersDefault(scrollable, contentOffset)
    const { handleOnScroll } = handlers
    const followScroll = useCallback<NonNullable<typeof handleOnScroll>>(
      (event, context) => {
        "worklet"
        handleOnScroll?.(event, context)
        follow(event.contentOffset.y)
      },
      [handleOnScroll],
    )
    return { ...handlers, handleOnScroll: followScroll }
  }
  return { scrollEventsHandlersHook: useScrollEvents }
}
