import { observer } from "mobx-react-lite"
import { ButtonStack, DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useActivityPosts } from "@/hooks/data/DataHooksIndex"
import { PostList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"

type ActivityPostsScreenProps = { route: { params: AnyParamList["activityPosts"] } }

export const ActivityPostsScreen = observer(({ route }: ActivityPostsScreenProps) => {
  const { activityKey } = route.params
  const loaded = useActivityPosts(activityKey)
  const push = usePush()
  return (
    <Screen>
      <DetailHeader headerTx="activity-posts-screen.header-text" />
      {loaded && (
        <>
          <PostList
            posts={loaded.posts}
            getPosts={loaded.getPosts}
            getPostsStatus={loaded.getPostsStatus}
            onPostPress={(postKey) => push("activityPost", { postKey, activityKey })}
          />
          <ButtonStack
            animation="slide"
            primaryCta={{
              tx: "activity-posts-screen.post-thread:button-text",
              onPress: () => push("createPost", { target: loaded.activity.postTarget }),
            }}
          />
        </>
      )}
    </Screen>
  )
})
