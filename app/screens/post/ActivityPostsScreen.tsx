/*
 * Lists the posts about one activity and leads on to a single post or to a new one. The key from
 * the route goes into useActivityPosts, and what that returns besides the activity and the list
 * goes to the placeholder.
 */
import { observer } from "mobx-react-lite"
import { ButtonStack, DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useActivityPosts } from "@/hooks/data/DataHooksIndex"
import { PostList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"
import { ActivityPlaceholder } from "../activity/ActivityPlaceholder"

type ActivityPostsScreenProps = { route: { params: AnyParamList["activityPosts"] } }

export const ActivityPostsScreen = observer(({ route }: ActivityPostsScreenProps) => {
  const { activityKey } = route.params
  const { activity, list, ...loading } = useActivityPosts(activityKey)
  const push = usePush()
  // Both are needed below, the list for PostList and the activity for the target of a new post.
  // The return has to stay after the hooks, whose order must be the same in each render.
  if (!activity || !list) return <ActivityPlaceholder {...loading} />

  return (
    <Screen>
      <DetailHeader headerTx="activity-posts-screen.header-text" />
      <PostList {...list} onPostPress={(postKey) => push("activityPost", { postKey, activityKey })} />
      <ButtonStack
        animation="slide"
        primaryCta={{
          tx: "activity-posts-screen.post-thread:button-text",
          onPress: () => push("createPost", { target: activity.postTarget }),
        }}
      />
    </Screen>
  )
})
