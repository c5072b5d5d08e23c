import { createContext, createRef, type RefObject, useContext } from "react"
import { makeMutable, type SharedValue } from "react-native-reanimated"
import type { PagerHandle } from "@/platform/pager/contract"

type PagerContextValue = {
  pageCount: number
  pagerRef: RefObject<PagerHandle | null>
  /** The page at the left edge. */
  currentPosition: SharedValue<number>
  /** The share of the way from that page to the next. */
  scrollOffset: SharedValue<number>
  /** Both together: 1.4 is 40 % of the way from page 1 to page 2. */
  totalOffset: Readonly<SharedValue<number>>
  onComplete?: () => void
}

const PagerContext = createContext<PagerContextValue>({
  pageCount: 0,
  pagerRef: createRef(),
  currentPosition: makeMutable(0),
  scrollOffset: makeMutable(0),
  totalOffset: makeMutable(0),
})

export const PagerProvider = PagerContext.Provider

export const usePagerContext = () => useContext(PagerContext)
