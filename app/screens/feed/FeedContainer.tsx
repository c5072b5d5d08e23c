/*
 * Requests a page on mount and holds a spinner until there is a feed to draw.
 */
import { useEffect, useState } from "react"
import { observer } from "mobx-react-lite"
import { Spinner } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { Feed } from "./Feed"

export const FeedContainer = observer(() => {
  const { feedStore } = useStores()
  // Read once, at mount: a store that already has a feed shows it during the request.
  const [isLoading, setIsLoading] = useState(!feedStore.hasFeed)
  // The start has loaded the first page, so this is usually the second one.
  useEffect(() => {
    // Runs on failure too, so the spinner can't stay for good.
    void feedStore.getFeed().finally(() => setIsLoading(false))
  }, [feedStore])

  // A refresh from the footer unmounts the feed, which then starts over with fresh state.
  if (isLoading || feedStore.refreshingFromFooter) return <Spinner flex={1} backgroundColor="background" />
  return (
    <RecordContextProvider context="hm_fd">
      <Feed />
    </RecordContextProvider>
  )
})
