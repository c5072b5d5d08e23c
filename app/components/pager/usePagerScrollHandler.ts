import { useEvent } from "react-native-reanimated"
import type { PageScroll } from "@/platform/pager/contract"

/** Handles the pager's scroll events on the interface's own thread. */
export const usePagerScrollHandler = ({ onPageScroll }: { onPageScroll?: (event: PageScroll) => void }) =>
  useEvent<PageScroll>(
    (event) => {
      "worklet"
      if (event.eventName.endsWith("onPageScroll")) onPageScroll?.(event)
    },
    ["onPageScroll"],
    true,
  )
