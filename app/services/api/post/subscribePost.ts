/*
 * Makes the user follow a post, with a PUT that has no body.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const subscribePost = (postKey: string) => async (client: HttpClient) =>
  readOutcome(await client.put(`v5/posts/${pathSegment(postKey)}/subscribe`))
