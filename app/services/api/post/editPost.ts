/*
 * Changes the message of a post. The key is taken out for the path, so the body holds only the
 * message and actor.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"
import type { ActorReference } from "./ActorReference"

type Edit = { postKey: string; message: string; actor: ActorReference }

export const editPost =
  ({ postKey, ...edit }: Edit) =>
  async (client: HttpClient) =>
    readOutcome(await client.patch(`v5/posts/${pathSegment(postKey)}`, edit))
