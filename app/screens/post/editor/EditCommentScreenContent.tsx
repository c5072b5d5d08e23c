/*
 * Shows the editor for an existing comment. useMessageEdit supplies its text, or a change to it
 * that hasn't got through yet, and sends the new one.
 */
import { Screen } from "@/components/ComponentsIndex"
import type { PostComment } from "@/models/ModelsIndex"
import { PostCommentEditor } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/useViewLogger"
import { useMessageEdit } from "./useMessageEdit"

export const EditCommentScreenContent = ({ comment }: { comment: PostComment }) => {
  useViewLogger("edit_comment", comment.key, comment.loggermeta)
  return (
    <Screen>
      <PostCommentEditor {...useMessageEdit(comment)} />
    </Screen>
  )
}
