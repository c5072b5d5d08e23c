/*
 * Finds a comment by its post's key and its own, and opens its editor as soon as it is there.
 */
import { observer } from "mobx-react-lite"
import { usePostComment } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { EditCommentScreenContent } from "./EditCommentScreenContent"
import { PostPlaceholder } from "./PostPlaceholder"

type EditCommentScreenProps = { route: { params: AnyParamList["editComment"] } }

export const EditCommentScreen = observer(({ route }: EditCommentScreenProps) => {
  // The rest has to include getPost and getPostStatus, as the placeholder reloads by way of the
  // post.
  const { comment, ...loading } = usePostComment(route.params.postKey, route.params.commentKey)
  return comment ? <EditCommentScreenContent comment={comment} /> : <PostPlaceholder {...loading} />
})
