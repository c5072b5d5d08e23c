/*
 * Shows posts in an endless list and gives their toasts a place to appear. Data and loading stay
 * with the caller: the list asks for pages through `getPosts` and learns how that went from
 * `getPostsStatus`. One reaction state is shared by the cards, through the provider, and by the
 * scroller, which reports its scrolling to it.
 */
import { observer } from "mobx-react-lite"
import {
  Box,
  InfiniteScroller,
  ModalHost,
  PostCard,
  ReactionStateProvider,
  useReactionState,
} from "@/components/ComponentsIndex"
import type { InfiniteScrollerProps } from "@/components/list/InfiniteScroller"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import type { OperationStatus, PageOutcome } from "@/models/helpers/status"
import type { Post } from "@/models/post/PostModel"
import { logger } from "@/utils/logger/LoggerIndex"

/**
 * Cards address their toasts to this name and the `ModalHost` below the list carries it, so both
 * have to use the same one.
 */
const TOASTER_HOST = "post-list-toaster"

export type PostListProps = Pick<InfiniteScrollerProps<Post>, "estimatedListSize" | "extendsToBottomEdge"> & {
  /** The newest first. */
  posts: readonly Post[]
  /** Gets the next page, or the first one again. */
  getPosts: (refresh?: boolean) => Promise<PageOutcome>
  getPostsStatus: OperationStatus
  onPostPress: (postKey: string) => void
}

export const PostList = observer(
  ({ posts, getPosts, getPostsStatus, onPostPress, ...layout }: PostListProps) => {
    const reactionState = useReactionState()
    // Part of the inset for toasts, so that they clear the tab bar where the list reaches down to
    // it.
    const { tabBarCompensation } = useTabBarContext()
    // A list without a size of its own has something between it and the tab bar.
    const bottomInset = layout.estimatedListSize ? tabBarCompensation : 0
    return (
      <ReactionStateProvider value={reactionState}>
        <Box flex={1} overflow="hidden">
          <InfiniteScroller
            data={posts}
            renderItem={({ item }) => (
              <PostCard
                post={item}
                toasterHost={TOASTER_HOST}
                onPress={() => {
                  onPostPress(item.key)
                  logger.recordUserAction("go_to_post__post_list", item.key, item.loggermeta)
                }}
              />
            )}
            dataFetcher={() => getPosts()}
            refresher={() => {
              // Not awaited: the scroller follows the refresh through `status`. The argument
              // `true` asks for the first page again, where `dataFetcher` leaves it out to get the
              // next.
              void getPosts(true)
              logger.recordUserAction("pull_to_refesh_posts")
            }}
            status={getPostsStatus}
            emptyState={{ icon: "chat-bubble-left-right", tx: "posts.placeholder" }}
            onScroll={reactionState.scrollHandler}
            {...layout}
          />
          <ModalHost name={TOASTER_HOST} insets={{ bottom: bottomInset }} />
        </Box>
      </ReactionStateProvider>
    )
  },
)
