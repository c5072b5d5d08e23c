/*
 * Chooses between the author's avatar, which can be pressed, and the ghost shown when `author` is
 * null. The avatar is hidden from screen readers and from keyboard focus, as the name beside it
 * leads to the same place and would otherwise be met twice.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { useGoToAuthor } from "@/hooks/user/useGoToAuthor"
import type { Actor } from "@/models/post/ActorModel"
import { Avatar } from "./Avatar"
import { DEFAULT_AVATAR_SIZE } from "./avatarLayout"
import { DeletedUserAvatar } from "./DeletedUserAvatar"

type AuthorAvatarProps = {
  author: Actor | null
  size?: number
  imageSize?: "sm" | "md"
  recyclingKey?: string
}

/** The picture of whoever has written something. Leads to them, as the name beside it does. */
export const AuthorAvatar = observer(
  ({
    author,
    size = DEFAULT_AVATAR_SIZE,
    imageSize = "md",
    recyclingKey = author?.key,
  }: AuthorAvatarProps) => {
    // Has to run before the early return: React needs the same hooks in each render, also when
    // `author` turns null.
    const goToAuthor = useGoToAuthor(author)
    if (!author) {
      return (
        <Box pointerEvents="none">
          <DeletedUserAvatar size={size} />
        </Box>
      )
    }
    return (
      <Pressable aria-hidden tabIndex={-1} onPress={goToAuthor}>
        <Avatar
          size={size}
          source={author.image?.get(imageSize)}
          fallback={author.avatarFallback}
          recyclingKey={recyclingKey}
        />
      </Pressable>
    )
  },
)
