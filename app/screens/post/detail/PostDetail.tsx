/*
 * Draws the post that heads a thread: who wrote it, its text, its images if there are any, and the
 * bar for reactions and sharing. It is an observer, so a change to what it reads from the post
 * draws it anew, and the animated box eases the change of layout.
 */
import { LinearTransition } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import {
  AnimatedBox,
  HyperLink,
  ImageGrid,
  InteractionBar,
  POST_CARD_IMAGE_GRID_HEIGHT,
  PostCardHeader,
} from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import type { Post } from "@/models/post/PostModel"
import { useViewLogger } from "@/utils/logger/useViewLogger"

/** What the comments are about. */
export const PostDetail = observer(({ post }: { post: Post }) => {
  const { key, message, images, hasImages, hasComments, reactions, loggermeta } = post
  useViewLogger("post_detail", key, loggermeta)

  // A list puts no separator between its header and its first row, so the margin keeps the first
  // comment off the post. Without comments it is left out.
  return (
    <AnimatedBox
      layout={detailSectionTransition(LinearTransition)}
      gap="relatedContentMargin"
      padding="containerPaddingSm"
      marginBottom={hasComments ? "contentMarginXs" : undefined}
      backgroundColor="background"
      borderRadius="s"
    >
      <PostCardHeader post={post} hideMenuButton />
      <HyperLink text={message} variant="bodyMd" />
      {hasImages && <ImageGrid images={images} height={POST_CARD_IMAGE_GRID_HEIGHT} />}
      <InteractionBar reactions={reactions} onShare={() => void post.share()} />
    </AnimatedBox>
  )
})
