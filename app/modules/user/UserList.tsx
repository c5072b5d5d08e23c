/*
 * Shows users as cards in an endless list. The owner keeps the users and the status and passes
 * them in; the list only asks for pages through getUsers, with true when the user pulls to refresh
 * and without arguments for more.
 */
import { observer } from "mobx-react-lite"
import { InfiniteScroller, UserCard } from "@/components/ComponentsIndex"
import type { InfiniteScrollerProps } from "@/components/list/InfiniteScroller"
import type { OperationStatus, PageOutcome } from "@/models/helpers/status"
import type { User } from "@/models/ModelsIndex"
import { logger } from "@/utils/logger/LoggerIndex"

type UserListProps = Pick<InfiniteScrollerProps<User>, "estimatedListSize" | "extendsToBottomEdge"> & {
  users: readonly User[]
  /** Gets the next page, or the first one again. */
  getUsers: (refresh?: boolean) => Promise<PageOutcome>
  /**
   * Goes on to the scroller, and also decides whether the generic empty state is passed along: it
   * is for every status but "done".
   */
  getUsersStatus: OperationStatus
  onUserPress: (userKey: string) => void
}

export const UserList = observer(
  ({ users, getUsers, getUsersStatus, onUserPress, ...layout }: UserListProps) => {
    const refresh = () => {
      // The outcome isn't awaited here; the list learns of it through its props.
      void getUsers(true)
      logger.recordUserAction("pull_to_refresh_users")
    }

    return (
      <InfiniteScroller
        data={users}
        renderItem={({ item }) => (
          <UserCard
            user={item}
            onPress={() => {
              onUserPress(item.key)
              logger.recordUserAction("go_to_user__user_list", item.key)
            }}
          />
        )}
        dataFetcher={() => getUsers()}
        refresher={refresh}
        status={getUsersStatus}
        emptyState={getUsersStatus === "done" ? undefined : { icon: "user", tx: "empty-state.generic" }}
        {...layout}
      />
    )
  },
)
