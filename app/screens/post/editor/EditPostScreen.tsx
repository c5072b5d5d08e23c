/*
 * Finds the post by the key in the route and opens its editor. While there is none, the
 * placeholder gets the rest of usePost's result, to show the status and retry.
 */
import { observer } from "mobx-react-lite"
import { usePost } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { EditPostScreenContent } from "./EditPostScreenContent"
import { PostPlaceholder } from "./PostPlaceholder"

type EditPostScreenProps = { route: { params: AnyParamList["editPost"] } }

export const EditPostScreen = observer(({ route }: EditPostScreenProps) => {
  const { post, ...loading } = usePost(route.params.postKey)
  return post ? <EditPostScreenContent post={post} /> : <PostPlaceholder {...loading} />
})
