/*
 * Looks up the activity by the key in the route and shows the post editor once it is there. Until
 * then, a placeholder shows how the request stands and can repeat it.
 */
import { observer } from "mobx-react-lite"
import { useActivity } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { CreatePostScreenContent } from "./CreatePostScreenContent"
import { EditorPlaceholder } from "./EditorPlaceholder"

type CreatePostScreenProps = { route: { params: AnyParamList["createPost"] } }

export const CreatePostScreen = observer(({ route }: CreatePostScreenProps) => {
  const { activity, getActivity, getActivityStatus } = useActivity(route.params.target.key)
  // The content mounts only with an activity, so its hooks can rely on one.
  if (activity) return <CreatePostScreenContent activity={activity} />
  return (
    <EditorPlaceholder
      icon="exclaimation-circle"
      status={getActivityStatus}
      refresher={() => void getActivity()}
    />
  )
})
