/*
 * Lists the reactions of one type to the target that the context names. Lists in other tabs share
 * that target and differ only in their type.
 */
import { observer } from "mobx-react-lite"
import { InfiniteScroller } from "@/components/ComponentsIndex"
import { useReactions } from "@/hooks/data/DataHooksIndex"
import type { GetReactionsParams } from "@/models/ModelsIndex"
import { ReactionRow } from "./ReactionRow"
import { useReactionsTarget } from "./ReactionsScreenContext"

type ReactionsListProps = { reactionType: GetReactionsParams["reactionType"] }

export const ReactionsList = observer(({ reactionType }: ReactionsListProps) => {
  // Throws outside ReactionsScreenProvider, so the list can't be used on its own.
  const { targetKey, targetType } = useReactionsTarget()
  const { reactions, getReactions, getReactionsStatus } = useReactions(targetKey, reactionType, targetType)
  // With the status "done", an empty list stays blank. With any other, the empty state is passed
  // along, and its refresher fetches again.
  return (
    <InfiniteScroller
      data={reactions}
      renderItem={({ item }) => <ReactionRow relation={item} />}
      dataFetcher={getReactions}
      status={getReactionsStatus}
      emptyState={
        getReactionsStatus === "done"
          ? undefined
          : { icon: "user", tx: "empty-state.generic", refresher: getReactions }
      }
      // Its rows can't be pressed: without it, no key would scroll the list.
      tabIndex={0}
      removeSeparator
      extendsToBottomEdge
    />
  )
})
