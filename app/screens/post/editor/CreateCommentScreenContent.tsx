/*
 * Shows the editor for a new comment on a post. useNewMessage keeps unsent text for the post
 * object, so a later editor can start with it.
 */
import { Screen } from "@/components/ComponentsIndex"
import type { Post } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { PostCommentEditor } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/useViewLogger"
import { useNewMessage } from "./useNewMessage"

export const CreateCommentScreenContent = ({ post }: { post: Post }) => {
  const { account } = useStores().accountService
  useViewLogger("create_comment", post.key, post.loggermeta)
  // Without an account nothing is sent. The callback then doesn't resolve to "done", so
  // useNewMessage gives the text back.
  return (
    <Screen>
      <PostCommentEditor
        {...useNewMessage(
          post,
          async ({ message }) => account && post.createComment(message, account.basicActorDto),
        )}
      />
    </Screen>
  )
}
