/*
 * Lays out one comment as a row: the thread's line on the left, then an animated box with the
 * avatar, the header, the text and the reactions. The comment model is handed down whole to the
 * header and the item, which read what they need from it, while `toasterHost` only passes through
 * to the item. Presses on the card itself are up to the caller, whose remaining props go to the
 * outer row.
 */
import { FadeInDown } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { AuthorAvatar } from "@/components/avatar/AuthorAvatar"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { InteractionBar } from "@/components/interaction-bar/InteractionBar"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useGoToAuthor } from "@/hooks/user/useGoToAuthor"
import type { PostComment } from "@/models/post/PostCommentModel"
import { CommentHeader } from "./CommentHeader"
import { CommentIndentation } from "./CommentIndentation"
import { CommentItem } from "./CommentItem"

/**
 * `children` is left out because the card fills itself.
 */
export type CommentCardProps = Omit<PressableProps, "children"> & {
  comment: PostComment
  /** Where the card's toasters show. */
  toasterHost: string
}

/** A comment in the thread of its post. */
export const CommentCard = observer(({ comment, toasterHost, ...rest }: CommentCardProps) => {
  const { author, reactions } = comment
  // Called even without an author, since hooks must run in the same order on each render. The
  // header gets the callback only if there is an author to go to.
  const goToAuthor = useGoToAuthor(author)

  return (
    <Pressable flexDirection="row" {...rest}>
      <CommentIndentation />
      <AnimatedBox
        entering={detailSectionTransition(FadeInDown)}
        flex={1}
        flexDirection="row"
        alignItems="flex-start"
        gap="relatedContentMargin"
        padding="containerPaddingSm"
        backgroundColor="background"
        borderRadius="s"
      >
        <AuthorAvatar author={author} />
        <Box flex={1}>
          <CommentHeader comment={comment} onPress={author ? goToAuthor : undefined} />
          <CommentItem
            comment={comment}
            toasterHost={toasterHost}
            alignSelf="flex-start"
            marginBottom="relatedContentMarginSm"
          />
          <InteractionBar reactions={reactions} />
        </Box>
      </AnimatedBox>
    </Pressable>
  )
})
