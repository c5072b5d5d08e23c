/*
 * Previews the earliest comment of a post in a tinted box, tied to the post by a small angled
 * line. The author is optional, the message is cut to one line, and a post without comments gets
 * nothing at all.
 */
import { memo } from "react"
import { observer } from "mobx-react-lite"
import { AuthorAvatar } from "@/components/avatar/AuthorAvatar"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import type { Post } from "@/models/post/PostModel"
import { POST_CARD_COMMENT_HEIGHT } from "./postCardLayout"

const AVATAR_SIZE = 24
/**
 * Serves as width and as left margin: the line starts 8 from the edge and meets the comment's box
 * at 16.
 */
const CONNECTOR_SIZE = 8
const LINE_HEIGHT = 16.9

/** Leads from the post to the comment. */
const CommentIndentation = memo(() => (
  <Box width={CONNECTOR_SIZE} style={{ marginLeft: CONNECTOR_SIZE }}>
    <Box width={1} height="50%" backgroundColor="boxBorder" />
    <Box height={1} backgroundColor="boxBorder" />
  </Box>
))
// memo wraps an arrow function without a name, so the name for developer tools is set by hand.
CommentIndentation.displayName = "CommentIndentation"

/** How the thread of a post begins. */
export const FirstComment = observer(({ post }: { post: Post }) => {
  const comment = post.earliestComment
  // Null rather than an empty box, which would still take up the minimum height.
  if (!comment) return null
  const { author, message, timeSinceLabel } = comment

  // box-none lets the avatar receive touches while the rows around it take none, and the texts are
  // left out altogether.
  return (
    <Box flexDirection="row" minHeight={POST_CARD_COMMENT_HEIGHT} pointerEvents="box-none">
      <CommentIndentation />
      <Box
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMargin"
        paddingHorizontal="containerPaddingSm"
        backgroundColor="feedModuleBackground"
        borderRadius="s"
        pointerEvents="box-none"
      >
        <AuthorAvatar author={author} size={AVATAR_SIZE} imageSize="sm" recyclingKey={post.key} />
        <Box flex={1} pointerEvents="none">
          <Box flexDirection="row" alignItems="center" gap="relatedContentMarginSm">
            <Text
              {...(author ? { text: author.name } : { tx: "user.deleted.name" })}
              variant="bodySmBold"
              lineHeight={LINE_HEIGHT}
              numberOfLines={1}
              flexShrink={1}
            />
            <Text text={`· ${timeSinceLabel}`} variant="bodyXsTemp" color="textSecondary" flexShrink={0} />
          </Box>
          <Text text={message} variant="bodySm" lineHeight={LINE_HEIGHT} numberOfLines={1} />
        </Box>
      </Box>
    </Box>
  )
})
