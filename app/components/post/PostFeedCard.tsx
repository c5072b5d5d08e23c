import { useIsFocused } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { ErrorToaster } from "@/components/toaster/ErrorToaster"
import { translate } from "@/i18n/I18nIndex"
import type { Post } from "@/models/post/PostModel"
import { Time } from "@/utils/Time"
import { FeedCardHeader } from "./FeedCardHeader"
import { PostCardFrame, type PostCardFrameProps } from "./PostCardFrame"

export type PostFeedCardProps = Omit<PostCardFrameProps, "header">

/** Waits for students who have left the feed, unless the post's own page tells them. */
const RefusedEdit = ({ post }: { post: Post }) => (
  <ErrorToaster
    errorMessage={useIsFocused() ? translate("posts.edit.generic-error:toaster") : null}
    timeout={5 * Time.SECOND}
    onDismiss={post.resetEditStatus}
  />
)

/** A post in the home feed. */
export const PostFeedCard = observer((frame: PostFeedCardProps) => (
  <>
    <PostCardFrame {...frame} header={<FeedCardHeader post={frame.post} />} />
    {frame.post.editStatus === "error" && <RefusedEdit post={frame.post} />}
  </>
))
