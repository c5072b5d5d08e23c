/*
 * Fetches one post and maps it as a list of one, so the result has `files` and `posts` just as a
 * list has.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { PostDto } from "./partialPostMapper"
import { postMapper } from "./postMapper"
import { postsReducer } from "./postsReducer"

export const getPost = (postKey: string) => async (client: HttpClient) => {
  const response = await client.get<PostDto>(`v5/posts/${pathSegment(postKey)}`)
  // `postsReducer` maps posts without `listMapper`, so a post that can't be read makes the whole
  // result "bad-data".
  return readBody("GET /v5/posts/:postKey", response, (dto) => postsReducer([dto], postMapper))
}
