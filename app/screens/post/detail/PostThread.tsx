/*
 * Draws a post and its comments as one list, loads more towards its end, and places the scroll
 * buttons, toasts and reply field around it. useThreadScroll ties these together: its handlers
 * feed on the list, its shared values move the buttons, and its showReply runs once ReplyField has
 * sent a comment. The reaction state is shared with the rows through a provider and hears of each
 * scroll.
 */
import { useRef } from "react"
import type { FlatList } from "react-native"
import Animated from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import {
  Box,
  CommentCard,
  LoadFailure,
  ModalHost,
  ReactionStateProvider,
  useReactionState,
} from "@/components/ComponentsIndex"
import { getPagingHandlers } from "@/components/list/getPagingHandlers"
import { MessageToasters } from "@/components/toaster/MessageToasters"
import { useTabBarContext } from "@/hooks/HooksIndex"
import type { PostComment } from "@/models/post/PostCommentModel"
import type { Post } from "@/models/post/PostModel"
import { spacing } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { CommentSeparator } from "./CommentSeparator"
import { KeyboardSpacer } from "./KeyboardSpacer"
import { PostDetail } from "./PostDetail"
import { ReplyField } from "./ReplyField"
import { ScrollToButtons } from "./ScrollToButtons"
import { START_DISTANCE, useThreadScroll } from "./useThreadScroll"

/**
 * Comment cards, MessageToasters and ReplyField all name this one host. It lies in the box of the
 * list, so toasts appear above the reply field.
 */
const TOASTER_HOST = "post-detail-toaster"
/** In lengths of the list. */
const END_DISTANCE = 2
const PADDING = spacing.containerPaddingSm

/**
 * Keeps the rows in view where they are when others arrive above them, unless the list is within
 * START_DISTANCE of its top: then it scrolls there. As a constant it is the same object in each
 * render.
 */
const maintainVisibleContentPositionConfig = {
  minIndexForVisible: 0,
  autoscrollToTopThreshold: START_DISTANCE,
}

const getCommentKey = ({ key }: PostComment) => key
/**
 * Stands outside the component so that the list gets the same function each time and needn't draw
 * its rows again for it.
 */
const drawComment = ({ item }: { item: PostComment }) => (
  <CommentCard comment={item} toasterHost={TOASTER_HOST} />
)

/** A post above its comments, the oldest first. */
export const PostThread = observer(({ post, canReply }: { post: Post; canReply: boolean }) => {
  const listRef = useRef<FlatList<PostComment>>(null)
  const reactionState = useReactionState()
  const { tabBarCompensation } = useTabBarContext()
  // With a reply field the footer keeps clear of the tab bar, without one the list has to. The
  // inset also moves the lower button and the toasts. The padding takes the larger value, not the
  // sum: were PADDING 16 and the compensation 80, it would be 80.
  const bottomInset = canReply ? 0 : tabBarCompensation
  const { keyboard, position, handlers, isTallerThanList, showReply } = useThreadScroll(
    listRef,
    reactionState.scrollHandler,
  )

  // The reply field and the spacer follow the flexible box, so a spacer that grows with the
  // keyboard lifts the field and takes its height from the list. For that reason useThreadScroll
  // doesn't measure while the keyboard is up.
  return (
    <>
      <ReactionStateProvider value={reactionState}>
        <Box flex={1}>
          <Animated.FlatList
            ref={listRef}
            data={post.commentsByCreatedAt}
            keyExtractor={getCommentKey}
            renderItem={drawComment}
            ListHeaderComponent={<PostDetail post={post} />}
            ItemSeparatorComponent={CommentSeparator}
            ListFooterComponent={
              // A whole thread lacks nothing when looking for new comments fails: that goes on by itself.
              <LoadFailure
                status={post.onLastPage ? "idle" : post.getCommentsStatus}
                retry={() => void post.getComments()}
              />
            }
            {...handlers}
            // Before the animated handler it would lose its own for the start of a drag.
            {...getPagingHandlers(
              () => post.getCommentsStatus === "error",
              () => {
                // Runs when the end is less than two lengths away, for a list of 600 within 1200
                // of it. After a failure it waits until a new drag begins, while the button of
                // LoadFailure asks at once.
                logger.debug("get_next_replies")
                void post.getComments()
              },
            )}
            onEndReachedThreshold={END_DISTANCE}
            maintainVisibleContentPosition={
              isTallerThanList ? maintainVisibleContentPositionConfig : undefined
            }
            keyboardDismissMode="interactive"
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{
              padding: PADDING,
              paddingBottom: Math.max(PADDING, bottomInset),
            }}
          />
          <ScrollToButtons {...{ listRef, bottomInset }} {...position} />
          <ModalHost name={TOASTER_HOST} insets={{ bottom: bottomInset }} />
          <MessageToasters
            message={post}
            editErrorTx="posts.edit.generic-error:toaster"
            toasterHost={TOASTER_HOST}
          />
        </Box>
      </ReactionStateProvider>
      {canReply && (
        <>
          <ReplyField post={post} toasterHost={TOASTER_HOST} onReply={showReply} />
          <KeyboardSpacer keyboardHeight={keyboard.height} />
        </>
      )}
    </>
  )
})
