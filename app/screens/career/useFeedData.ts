import { useData } from "@/hooks/data/DataHooksIndex"

/** Loads a feed of the career tab, and starts it over on the return to a tab whose feed has become outdated. */
export const useFeedData = (fetcher: () => Promise<unknown>, shouldRefreshFeed: boolean) => {
  useData({
    fetcher,
    disableRefreshOnFocus: !shouldRefreshFeed,
    refreshOnFocusInterval: 0,
    disableRefreshOnInterval: true,
  })
}
