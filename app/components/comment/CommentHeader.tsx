/*
 * Puts the author's name and the comment's age on one line that can be pressed if the caller
 * passes `onPress`. Without a handler it has no link role either.
 */
import { observer } from "mobx-react-lite"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { PostComment } from "@/models/post/PostCommentModel"

type CommentHeaderProps = { comment: PostComment; onPress?: () => void }

/** Who has written a comment, and how long ago. */
export const CommentHeader = observer(({ comment, onPress }: CommentHeaderProps) => {
  // A missing author shows as the translated name for deleted users. A long name is shortened in
  // its middle, because the name may shrink and the age may not.
  const { author, timeSinceLabel } = comment
  return (
    <Pressable
      role={onPress && "link"}
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      maxWidth="100%"
      gap="relatedContentMarginSm"
      onPress={onPress}
    >
      <Text
        {...(author ? { text: author.name } : { tx: "user.deleted.name" })}
        variant="bodySmBold"
        numberOfLines={1}
        ellipsizeMode="middle"
        flexShrink={1}
      />
      <Text
        text={`• ${timeSinceLabel}`}
        variant="bodyXs"
        fontSize={12}
        numberOfLines={1}
        flexShrink={0}
        color="textSecondary"
      />
    </Pressable>
  )
})
