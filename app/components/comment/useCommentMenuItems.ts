/*
 * Builds the menu of a comment: editing leads to another screen, while copying and reporting are
 * left to the comment model. Editing comes first and is there only if `canEdit` is set.
 */
import type { MenuItem } from "@/components/menu/MenuConfiguration"
import type { PostComment } from "@/models/post/PostCommentModel"
import { usePush } from "@/utils/navigation/usePush"

export const useCommentMenuItems = (comment: PostComment): MenuItem[] => {
  const push = usePush()
  const { key: commentKey, postKey, canEdit } = comment
  const edit: MenuItem = {
    icon: "pencil-square",
    tx: "post-detail-screen.comment.action.edit",
    // Passes keys instead of the model, so the edit screen has to find the comment by them.
    onPress: () => push("editComment", { commentKey, postKey }),
  }
  return [
    ...(canEdit ? [edit] : []),
    {
      icon: "clipboard",
      tx: "post-detail-screen.comment.action.copy-to-clipboard",
      onPress: () => void comment.copy(),
    },
    {
      icon: "flag",
      tx: "post-detail-screen.comment.action.report",
      onPress: () => void comment.flag(),
    },
  ]
}
