/*
 * Shows one post with its thread for three kinds of route. The key from the route finds the post,
 * and the kind of its target picks the header and decides on the reply field. As long as there is
 * no post, NoDataView shows the state of the request and can start it again.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { usePostWithComments } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { getHeaderTx, getPostKind } from "./getPostKind"
import { PostDetailHeader } from "./PostDetailHeader"
import { PostThread } from "./PostThread"

type PostDetailScreenProps = {
  route: { params: AnyParamList["activityPost" | "companyPost" | "departmentPost"] }
}

/** A post and its thread. Only those about activities take replies. */
export const PostDetailScreen = observer(({ route }: PostDetailScreenProps) => {
  const { post, getPost, getPostStatus } = usePostWithComments(route.params.postKey)
  // The post knows better than its route. An old link with nothing but a postKey counts as one to
  // an activity, but if its post turns out to be about a company, the header changes to that and
  // no reply field appears.
  const kind = post?.target.type ?? getPostKind(route.params)
  const isAboutActivity = kind === "activity"

  return (
    <Screen backgroundColor="backgroundSecondary" style={{ flex: 1 }}>
      {post && isAboutActivity ? (
        <PostDetailHeader post={post} />
      ) : (
        <DetailHeader {...(isAboutActivity ? { removeBorder: true } : { headerTx: getHeaderTx(kind) })} />
      )}
      {post ? (
        // A link may open another post in the same screen.
        <PostThread key={post.key} post={post} canReply={isAboutActivity} />
      ) : (
        <NoDataView
          icon="chat-bubble-left-right"
          tx="posts.placeholder"
          status={getPostStatus}
          refresher={() => void getPost()}
        />
      )}
    </Screen>
  )
})
