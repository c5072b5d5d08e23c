import { observer } from "mobx-react-lite"
import { FeedCardHeader } from "./FeedCardHeader"
import { PostCardFrame, type PostCardFrameProps } from "./PostCardFrame"

export type PostFeedCardProps = Omit<PostCardFrameProps, "header">

/** A post in the home feed. */
export const PostFeedCard = observer((frame: PostFeedCardProps) => (
  <PostCardFrame {...frame} header={<FeedCardHeader post={frame.post} />} />
))
