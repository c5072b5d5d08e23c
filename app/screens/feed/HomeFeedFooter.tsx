import { observer } from "mobx-react-lite"
import { LoadFailure, Spinner } from "@/components/ComponentsIndex"
import { useInfiniteScrollerContext } from "@/components/list/InfiniteScrollerContext"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { EndOfFeed } from "./EndOfFeed"
import { OutdatedFeed } from "./OutdatedFeed"

export const HomeFeedFooter = observer(() => {
  const { feedStore } = useStores()
  const { showFooter, nextPage } = useInfiniteScrollerContext()

  if (feedStore.reachedTheEnd) return <EndOfFeed />
  // The server has no more to add to a feed that is out of date.
  if (feedStore.onLastPage) return <OutdatedFeed onPress={() => void feedStore.refreshOutdatedFeed()} />
  return <LoadFailure {...nextPage}>{showFooter && <Spinner padding="containerPaddingMd" />}</LoadFailure>
})
