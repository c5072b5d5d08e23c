/*
 * Shows a shortened latest post with its time, and a button to all posts. It knows nothing of
 * departments or navigation: the post and both actions come from the caller.
 */
import { observer } from "mobx-react-lite"
import { Button, DetailGroup, Pressable, Text } from "@/components/ComponentsIndex"
import type { DetailGroupProps } from "@/components/detail-group/DetailGroup"
import { getPostTime } from "@/components/post/getPostTime"

/**
 * The remaining props are spread after the defaults, so a caller can give the group another title
 * or spacing.
 */
export type PostsSectionProps = Omit<DetailGroupProps, "children"> & {
  /**
   * Without a post the heading stands alone. The button to all posts goes too, as there would be
   * none to view.
   */
  latestPost?: { key: string; message: string; createdAt: Date }
  onViewAllPosts: () => void
  onViewLatestPost: () => void
}

/** The start of a latest post, with a way to it and to those before it. */
export const PostsSection = observer(
  ({ latestPost, onViewAllPosts, onViewLatestPost, ...rest }: PostsSectionProps) => (
    <DetailGroup
      titleTx="posts-section.latest-post-heading"
      paddingTop="containerPaddingSm"
      gap="relatedContentMarginLg"
      {...rest}
    >
      {latestPost && (
        <>
          <Pressable gap="relatedContentMarginSm" onPress={() => onViewLatestPost()}>
            <Text variant="bodySm" text={latestPost.message} numberOfLines={6} />
            <Text
              variant="bodyXs"
              color="textSecondary"
              tx="posts-section.latest-post-date-time"
              txOptions={getPostTime(latestPost.createdAt)}
            />
          </Pressable>
          <Button
            variant="secondary"
            tx="posts-section.view-all-posts:button-text"
            onPress={() => onViewAllPosts()}
          />
        </>
      )}
    </DetailGroup>
  ),
)
