/*
 * Lays out an activity's page as one scrolling list: the details on top, the posts as rows, then
 * the failure notice and a section of activities. The activity comes from useScreenActivity, which
 * the tooltip, the post field and the failure notice call for themselves, so `retry` is the one
 * prop. The scroller and the tooltip share a list ref and a threshold flag, while the reaction
 * state takes the scroll events and reaches the content through its provider. Toasts and the
 * tooltip are drawn in hosts named by the route key.
 */
import { useRef } from "react"
import type { FlatList, View } from "react-native"
import { useSharedValue } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { useRoute } from "@react-navigation/native"
import {
  Box,
  ModalHost,
  PostCard,
  ReactionStateProvider,
  Screen,
  Text,
  useReactionState,
} from "@/components/ComponentsIndex"
import { getPagingHandlers } from "@/components/list/getPagingHandlers"
import { useActivityPosts } from "@/hooks/data/DataHooksIndex"
import type { Post } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import {
  ActivitiesSection,
  ActivityDetail,
  type ActivityDetailProps,
  CoverImageScroller,
  useScreenActivity,
} from "@/modules/ModulesIndex"
import { spacing } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ActivityDetailScreenActions } from "./ActivityDetailScreenActions"
import { getTicketTooltipHost } from "./getTicketTooltipHost"
import { getToasterHost } from "./getToasterHost"
import { GoToTicketsTooltip } from "./GoToTicketsTooltip"
import { PostField } from "./PostField"
import { PostsFailure } from "./PostsFailure"

/** In screens. */
const POSTS_THRESHOLD = 2

const PostSeparator = () => <Box height={spacing.contentMarginXs} backgroundColor="backgroundSecondary" />

/**
 * An observer, so the heading, the separator and the tooltip come and go as `hasPosts` and the
 * account's config change.
 */
export const ActivityDetailScreenContent = observer(({ retry }: Pick<ActivityDetailProps, "retry">) => {
  const activity = useScreenActivity()
  const { key, title, coverImage, departmentName, departmentKey, statusBadge, hasPosts } = activity
  const { account } = useStores().accountService
  // The key is unique to each route, so two activity pages stacked in the navigator don't draw
  // into each other's hosts.
  const { key: routeKey } = useRoute()
  const push = usePush()
  const reactionState = useReactionState()
  // `list` may be undefined; the details and the footer don't wait for it.
  const { list } = useActivityPosts(key)

  const titleRef = useRef<View>(null)
  const subtitleRef = useRef<View>(null)
  // Attached to the scroller here and handed to the tooltip, which uses it to return the list to
  // the top.
  const scrollRef = useRef<FlatList<Post>>(null)
  // A shared value rather than state, so a change drives the tooltip's fade without rendering this
  // page again.
  const pastThreshold = useSharedValue(false)

  // Takes the whole post because the records need its `loggermeta` as well as its key. One tap
  // leaves two records, one named for this screen and one for post lists.
  const openPost = (post: Post) => {
    push("activityPost", { activityKey: key, postKey: post.key })
    logger.recordUserAction("go_to_post__activity_detail", post.key, post.loggermeta)
    logger.recordUserAction("go_to_post__post_list", post.key, post.loggermeta)
  }

  // The toaster host sits inside the flexible box, so toasts stay above the post field. The
  // tooltip's host comes after the Screen, so the tip is drawn over everything in it.
  return (
    <ReactionStateProvider value={reactionState}>
      <Screen>
        <Box flex={1}>
          <CoverImageScroller
            ref={scrollRef}
            coverImg={coverImage.get("xl")}
            title={title}
            titleRef={titleRef}
            subtitle={departmentName}
            subtitleRef={subtitleRef}
            ActionsComponent={ActivityDetailScreenActions}
            badges={statusBadge ?? undefined}
            pastThreshold={pastThreshold}
            onScroll={reactionState.scrollHandler}
            data={list?.posts}
            renderItem={({ item }) => (
              <PostCard post={item} toasterHost={getToasterHost(routeKey)} onPress={() => openPost(item)} />
            )}
            ItemSeparatorComponent={PostSeparator}
            {...getPagingHandlers(
              () => activity.getPostsStatus === "error",
              () => void activity.getPosts(),
            )}
            onEndReachedThreshold={POSTS_THRESHOLD}
            ListFooterComponent={
              <>
                <PostsFailure />
                {hasPosts && <PostSeparator />}
                <Box padding="screenPadding">
                  <ActivitiesSection activityKey={key} departmentKey={departmentKey} />
                </Box>
              </>
            }
          >
            <ActivityDetail
              activity={activity}
              titleRef={titleRef}
              subtitleRef={subtitleRef}
              retry={retry}
              paddingBottom="contentMarginMd"
            />
            {hasPosts && (
              <Text
                role="heading"
                tx="activity-detail.posts-section.title"
                variant="bodyMdBold"
                paddingHorizontal="screenPadding"
              />
            )}
          </CoverImageScroller>
          <ModalHost name={getToasterHost(routeKey)} />
        </Box>
        <PostField />
        {account?.config.showActivityGoToTicketsTooltip && (
          <GoToTicketsTooltip showTip={pastThreshold} scrollRef={scrollRef} />
        )}
      </Screen>
      <ModalHost name={getTicketTooltipHost(routeKey)} />
    </ReactionStateProvider>
  )
})
ActivityDetailScreenContent.displayName = "ActivityDetailScreenContent"
