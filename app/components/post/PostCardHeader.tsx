/*
 * Draws one row: the author's avatar, the name above the time of writing, and a menu button unless
 * the caller hides it. The row and the name's column are `box-none` and the time is `none`, so
 * presses on them fall through to what lies beneath, while the row's other children can still take
 * their own.
 */
import { observer } from "mobx-react-lite"
import { AuthorAvatar } from "@/components/avatar/AuthorAvatar"
import { Box, type BoxProps } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import type { Post } from "@/models/post/PostModel"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { ActionMenuButton } from "./ActionMenuButton"
import { AuthorName } from "./AuthorName"
import { getPostTime } from "./getPostTime"

/**
 * The box props are spread last, so a caller's `gap` or `pointerEvents` replaces the row's own.
 */
export type PostCardHeaderProps = Omit<BoxProps, "children"> & { post: Post; hideMenuButton?: boolean }

/** Who has written a post, and when. */
export const PostCardHeader = observer(({ post, hideMenuButton = false, ...rest }: PostCardHeaderProps) => (
  <Box flexDirection="row" alignItems="center" gap="relatedContentMargin" pointerEvents="box-none" {...rest}>
    <AuthorAvatar author={post.author} size={SMALL_LOGO_DIAMETER} />
    <Box flex={1} pointerEvents="box-none">
      <AuthorName author={post.author} />
      <Box pointerEvents="none">
        <Text
          variant="bodyXs"
          color="textSecondary"
          numberOfLines={1}
          tx="posts-section.latest-post-date-time"
          txOptions={getPostTime(post.createdAt)}
        />
      </Box>
    </Box>
    {!hideMenuButton && <ActionMenuButton post={post} />}
  </Box>
))
