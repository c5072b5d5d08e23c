/*
 * Puts a post into the card frame with the standard header and adds the toasters for its messages
 * beside it.
 */
import { observer } from "mobx-react-lite"
import { MessageToasters } from "@/components/toaster/MessageToasters"
import { PostCardFrame, type PostCardFrameProps } from "./PostCardFrame"
import { PostCardHeader } from "./PostCardHeader"

/**
 * The header is left out of the props because the card supplies it from the same post.
 */
export type PostCardProps = Omit<PostCardFrameProps, "header"> & {
  /** Where the card's toasters show. */
  toasterHost: string
}

/** A post in a list. */
export const PostCard = observer(({ toasterHost, ...frame }: PostCardProps) => (
  <>
    <PostCardFrame {...frame} header={<PostCardHeader post={frame.post} />} />
    <MessageToasters
      message={frame.post}
      editErrorTx="posts.edit.generic-error:toaster"
      toasterHost={toasterHost}
    />
  </>
))
