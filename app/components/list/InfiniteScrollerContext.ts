import { createContext, useContext } from "react"
import type { LoadFailureProps } from "./LoadFailure"

type InfiniteScrollerState = {
  /** Whether a further page is loading. */
  showFooter: boolean
  /** How the further pages stand, and the way to try again. */
  nextPage: LoadFailureProps
}

const InfiniteScrollerContext = createContext<InfiniteScrollerState>({
  showFooter: false,
  nextPage: { status: "idle", retry: () => {} },
})

export const InfiniteScrollerProvider = InfiniteScrollerContext.Provider

export const useInfiniteScrollerContext = () => useContext(InfiniteScrollerContext)
