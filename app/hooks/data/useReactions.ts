import { useStores } from "@/models/root-store/RootStoreIndex"
import type { GetReactionsParams } from "@/services/api/reaction/getReactions"

import { useData } from "./useData"

/** Who has reacted to something, as far as it has been loaded, and the way to the next page. */
export const useReactions = (
  targetKey: string,
  reactionType: GetReactionsParams["reactionType"],
  targetType: GetReactionsParams["targetType"],
) => {
  const { reactionStore } = useStores()
  const reactions = reactionStore.reactionListByFilter(reactionStore.reactionList, reactionType, targetKey)
  const fetcher = () => reactionStore.getReactions({ targetKey, targetType, reactionType })

  // A list without rows doesn't tell that its end is near.
  useData({
    fetcher: reactions.length === 0 ? fetcher : undefined,
    disableRefreshOnFocus: true,
    disableRefreshOnInterval: true,
  })
  return {
    getReactions: fetcher,
    getReactionsStatus: reactionStore.getReactionsStatus,
    reactions,
  }
}
