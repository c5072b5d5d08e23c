/*
 * Shows the author's name as a link, or a plain text for a deleted user when there is no author.
 */
import { observer } from "mobx-react-lite"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { useGoToAuthor } from "@/hooks/user/useGoToAuthor"
import type { Actor } from "@/models/post/ActorModel"

const LINE_HEIGHT = 16.9

/** Leads to the author. */
export const AuthorName = observer(({ author }: { author: Actor | null }) => {
  // Called before the early return, since hooks must run in the same order in each render, with or
  // without an author.
  const goToAuthor = useGoToAuthor(author)
  const look = { variant: "bodySmBold", lineHeight: LINE_HEIGHT, numberOfLines: 1 } as const
  if (!author) return <Text tx="user.deleted.name" {...look} />
  return (
    <Pressable role="link" alignSelf="flex-start" maxWidth="100%" hitSlop={{ top: 14 }} onPress={goToAuthor}>
      <Text text={author.name} {...look} />
    </Pressable>
  )
})
