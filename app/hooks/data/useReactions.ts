import { useStores } from "@/models/root-store/RootStoreIndex"
import type { GetReactionsParams } from "@/services/api/reaction/getReactions"

/** Who has reacted to something, as far as it has been loaded, and the way to the next page. */
export const useReactions = (
  targetKey: string,
  reactionType: GetReactionsParams["reactionType"],
  targetType: GetReactionsParams["targetType"],
) => {
  const { reactionStore } = useStores()
  return {
    getReactions: () => void reactionStore.getReactions({ targetKey, targetType, reactionType }),
    getReactionsStatus: reactionStore.getReactionsStatus,
    reactions: reactionStore.reactionListByFilter(reactionStore.reactionList, reactionType, targetKey),
  }
}
