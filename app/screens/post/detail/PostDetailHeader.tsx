/*
 * Draws the cover image of an activity with a dark bar over it that holds the title and the
 * actions. The post only knows its target's key, from which useActivity gets the activity. Until
 * there is one, image, title and actions are missing, and a spinner shows while the request is
 * pending.
 */
import { useCallback } from "react"
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, HeaderBar, Image, Pressable, Spinner, Text } from "@/components/ComponentsIndex"
import { COVER_IMG_HEADER_HEIGHT } from "@/components/cover-image-header/coverImageLayout"
import { ACTION_ITEM_FULL_WIDTH } from "@/components/cover-image-header/actions/QuickActionSlot"
import { useTextScale } from "@/components/input/useTextScale"
import { useActivity } from "@/hooks/data/DataHooksIndex"
import { translate } from "@/i18n/I18nIndex"
import type { Post } from "@/models/post/PostModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"
import { PostDetailActions } from "./PostDetailActions"

/** Heads a post about an activity, and leads there. */
export const PostDetailHeader = observer(({ post }: { post: Post }) => {
  const push = usePush()
  // Above a scale of 1 the title isn't shrunk to fit, so that text somebody has enlarged stays
  // large. It is then cut after its second line.
  const hasLargeText = useTextScale() > 1
  // Takes the target for an activity without asking for its type. PostDetailScreen sees to that by
  // drawing this header only for such posts.
  const { activity, getActivityStatus } = useActivity(post.target.key)
  // HeaderBar takes a component, not an element. A new function in each render would be another
  // component to React, which would then unmount the actions and lose their state. This way it
  // happens only with another activity or post.
  const Actions = useCallback(() => <PostDetailActions {...{ activity, post }} />, [activity, post])

  // Image, overlay and spinner are laid out absolutely and add no height. The bar gives the box
  // its size and, coming last, lies on top of them.
  return (
    <Box overflow="hidden" borderBottomLeftRadius="s" borderBottomRightRadius="s">
      {activity && (
        <Image aria-hidden source={activity.coverImage.get("lg")} style={StyleSheet.absoluteFill} />
      )}
      <Box backgroundColor="coverImageHeaderOverlay" opacity={0.85} style={StyleSheet.absoluteFill} />
      {!activity && getActivityStatus === "pending" && (
        <Box alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill}>
          <Spinner color="iconLight" />
        </Box>
      )}
      <HeaderBar
        ActionsComponent={Actions}
        height="auto"
        paddingTop="containerPaddingMd"
        minHeight={COVER_IMG_HEADER_HEIGHT}
      >
        {activity && (
          <Pressable
            role="link"
            style={{ marginRight: ACTION_ITEM_FULL_WIDTH }}
            onPress={() => {
              push("activityDetail", { activityKey: activity.key })
              logger.recordUserAction("go_to_activity__post_detail_header", activity.key)
            }}
          >
            <Text
              variant="bodyMd"
              color="textLight"
              numberOfLines={2}
              adjustsFontSizeToFit={!hasLargeText}
              minimumFontScale={0.95}
            >
              <Text variant="bodyMdBold" color="textLight">
                {translate("post-detail-screen.header-text.event", { eventName: "" })}
              </Text>
              {activity.title}
            </Text>
            <Text
              variant="bodySm"
              color="textLight"
              textDecorationLine="underline"
              tx="post-detail-screen.action.go-to-event"
            />
          </Pressable>
        )}
      </HeaderBar>
    </Box>
  )
})
