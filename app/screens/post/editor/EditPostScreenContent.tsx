/*
 * Shows the editor for an existing post, with uploads disabled. A change that hasn't got through
 * is offered again in place of the post's text.
 */
import { Screen } from "@/components/ComponentsIndex"
import type { Post } from "@/models/ModelsIndex"
import { PostEditor } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/useViewLogger"
import { useMessageEdit } from "./useMessageEdit"

export const EditPostScreenContent = ({ post }: { post: Post }) => {
  useViewLogger("edit_post", post.key, post.loggermeta)
  return (
    <Screen>
      <PostEditor disableUpload {...useMessageEdit(post)} />
    </Screen>
  )
}
