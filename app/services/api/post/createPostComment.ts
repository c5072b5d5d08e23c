/*
 * Adds a comment to a post and returns the key of the new comment. The post's key goes into the
 * path, and only the message and the actor into the body.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { requiredText } from "../requiredText"
import type { ActorReference } from "./ActorReference"

type NewComment = { postKey: string; message: string; actor: ActorReference }

export const createPostComment =
  ({ postKey, ...comment }: NewComment) =>
  async (client: HttpClient) => {
    const path = `v5/posts/${pathSegment(postKey)}/comments`
    const response = await client.post<{ postCommentKey: string }>(path, comment)
    // An answer without the key throws in the mapper rather than giving a comment without one.
    return readBody("POST v5/posts/:postKey/comments", response, ({ postCommentKey }) => ({
      commentKey: requiredText(postCommentKey, "postCommentKey"),
    }))
  }
