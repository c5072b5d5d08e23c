/*
 * Flags a comment with a PUT that has no body; the result tells only whether it went well.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const flagPostComment = (postKey: string, commentKey: string) => async (client: HttpClient) => {
  const path = `v5/posts/${pathSegment(postKey)}/comments/${pathSegment(commentKey)}/flag`
  return readOutcome(await client.put(path))
}
