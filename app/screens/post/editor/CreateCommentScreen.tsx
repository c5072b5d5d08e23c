/*
 * Opens the editor for a comment once usePost has the post that the route names. Until then the
 * rest of the hook's result goes to the placeholder, so the editor can rely on a post.
 */
import { observer } from "mobx-react-lite"
import { usePost } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { CreateCommentScreenContent } from "./CreateCommentScreenContent"
import { PostPlaceholder } from "./PostPlaceholder"

type CreateCommentScreenProps = { route: { params: AnyParamList["createComment"] } }

export const CreateCommentScreen = observer(({ route }: CreateCommentScreenProps) => {
  const { post, ...loading } = usePost(route.params.postKey)
  return post ? <CreateCommentScreenContent post={post} /> : <PostPlaceholder {...loading} />
})
