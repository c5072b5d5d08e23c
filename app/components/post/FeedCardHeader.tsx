/*
 * Draws the top row of a card in the feed: avatar, author, a short sentence about the post, its
 * age and the menu button. The target of the post decides both the sentence and where a press on
 * the header leads.
 */
import { observer } from "mobx-react-lite"
import { AuthorAvatar } from "@/components/avatar/AuthorAvatar"
import { Box } from "@/components/box/Box"
import { PressableText } from "@/components/button/PressableText"
import { CardPressable } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { Post } from "@/models/post/PostModel"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ActionMenuButton } from "./ActionMenuButton"
import { AuthorName } from "./AuthorName"
import { POST_CARD_HEADER_HEIGHT } from "./postCardLayout"
import { usePushPost } from "./usePushPost"

/**
 * Two lines of text fill the header's height when the row wraps.
 */
const LINE_HEIGHT = POST_CARD_HEADER_HEIGHT / 2

/** The texts have room for names, which the header draws as links. */
const names = { mockAuthorName: "", mockEventName: " " }

/** Reads like a line of news. Leads to the activity that the post is about, or else to the post. */
export const FeedCardHeader = observer(({ post }: { post: Post }) => {
  const push = usePush()
  // Prepared for each post, as a hook can't be called conditionally, but used only when the post
  // isn't about an activity.
  const pushPost = usePushPost(post)
  const { author, key, target, timeSinceLabel } = post
  // Undefined means that the target is no activity. The checks below compare with undefined
  // instead of testing for truth, so an activity with an empty name still leads to its own page.
  const activityName = target.type === "activity" ? target.name : undefined
  // The label joins this sentence and the activity's name as they are, while the visible text is
  // trimmed because the row's gap already separates the two.
  const title = translate(
    activityName === undefined
      ? "home-feed-screen.card-title.post.published"
      : "home-feed-screen.card-title.event-post.published",
    names,
  )

  // The texts after the author take no touches and are hidden from screen readers: the activity's
  // name looks pressable, but its label and its action are those of the whole header. The author's
  // name stays outside that box and keeps its own link.
  return (
    <CardPressable
      aria-label={title + (activityName ?? "")}
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMargin"
      minHeight={POST_CARD_HEADER_HEIGHT}
      pointerEvents="box-none"
      onPress={() =>
        activityName === undefined ? pushPost() : push("activityDetail", { activityKey: target.key })
      }
    >
      <AuthorAvatar author={author} size={SMALL_LOGO_DIAMETER} imageSize="sm" recyclingKey={key} />
      <Box
        flex={1}
        flexDirection="row"
        flexWrap="wrap"
        columnGap="relatedContentMarginSm"
        pointerEvents="box-none"
      >
        <AuthorName author={author} />
        <Box
          aria-hidden
          flexDirection="row"
          alignItems="center"
          maxWidth="100%"
          gap="relatedContentMarginSm"
          pointerEvents="none"
        >
          <Text
            variant="bodySm"
            color="textSecondary"
            lineHeight={LINE_HEIGHT}
            text={title.trim()}
            flexShrink={0}
          />
          {activityName !== undefined && (
            <PressableText text={activityName} flexShrink={1} style={{ paddingVertical: 0 }} />
          )}
          <Text
            variant="bodyXsTemp"
            color="textSecondary"
            lineHeight={LINE_HEIGHT}
            text={`· ${timeSinceLabel}`}
            flexShrink={0}
          />
        </Box>
      </Box>
      <ActionMenuButton post={post} />
    </CardPressable>
  )
})
