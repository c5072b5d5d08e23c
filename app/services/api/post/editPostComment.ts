/*
 * Sends a changed comment as a PATCH: the two keys go into the path, the rest of the edit becomes
 * the body, and the result tells only whether it went well.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"
import type { ActorReference } from "./ActorReference"

type Edit = { postKey: string; commentKey: string; message: string; actor: ActorReference }

export const editPostComment =
  ({ postKey, commentKey, ...edit }: Edit) =>
  async (client: HttpClient) => {
    const path = `v5/posts/${pathSegment(postKey)}/comments/${pathSegment(commentKey)}`
    return readOutcome(await client.patch(path, edit))
  }
