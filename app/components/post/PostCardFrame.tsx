/*
 * Draws the part of a post card that sits below a header given by the caller: the message on at
 * most two lines, the images if there are any, the first comment and the interaction bar. The card
 * and the bar's comments button share one function from `useOpenPost`, so both open the same
 * screen and log the same action. The card's minimum height comes from the post's own flags.
 */
import { type ReactNode, useMemo } from "react"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { ImageGrid } from "@/components/image/ImageGrid"
import { InteractionBar } from "@/components/interaction-bar/InteractionBar"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { Post } from "@/models/post/PostModel"
import { FirstComment } from "./FirstComment"
import { getPostCardHeight, POST_CARD_IMAGE_GRID_HEIGHT } from "./postCardLayout"
import { useOpenPost } from "./useOpenPost"

/**
 * The label is left out because it is built from the post. What remains is spread after the
 * defaults, so a caller's `minHeight` or `onPress` replaces the card's own.
 */
export type PostCardFrameProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  post: Post
  header: ReactNode
}

/** What the cards of the lists and of the home feed share: all but the header. */
export const PostCardFrame = observer(({ post, header, ...rest }: PostCardFrameProps) => {
  const openPost = useOpenPost(post)
  const { author, message, hasImages, hasComments, images, reactions, commentCount } = post
  // A run of line breaks becomes one space, so that blank lines don't use up the two visible ones.
  const line = useMemo(() => message.replace(/[\r\n]+/g, " "), [message])

  return (
    <CardPressable
      aria-label={`${author?.name ?? translate("user.deleted.name")}: ${line}`}
      minHeight={getPostCardHeight({ hasImages, hasComments, hasReactions: reactions.hasReactions })}
      justifyContent="space-between"
      gap="relatedContentMargin"
      paddingHorizontal="screenPadding"
      paddingVertical="listItemPadding"
      backgroundColor="background"
      onPress={openPost}
      {...rest}
    >
      {header}
      <Box aria-hidden pointerEvents="none">
        <Text variant="bodyMd" lineHeight={21.44} text={line} numberOfLines={2} />
      </Box>
      {hasImages && <ImageGrid images={images} height={POST_CARD_IMAGE_GRID_HEIGHT} />}
      <FirstComment post={post} />
      <InteractionBar
        reactions={reactions}
        comments={{ count: commentCount, onPress: openPost }}
        onShare={() => void post.share()}
      />
    </CardPressable>
  )
})
