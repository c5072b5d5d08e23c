import { createContext, useContext } from "react"

const InfiniteScrollerContext = createContext({ showFooter: false })

export const InfiniteScrollerProvider = InfiniteScrollerContext.Provider

/** Whether a further page is loading. */
export const useInfiniteScrollerContext = () => useContext(InfiniteScrollerContext)
