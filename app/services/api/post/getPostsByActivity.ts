/*
 * Fetches a page of an activity's posts. The whole page object, `activityKey` included, also goes
 * along as query parameters, and the mapper returns the files beside the posts.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { PostDto } from "./partialPostMapper"
import type { PostPage } from "./PostPage"
import { postListMapper } from "./postsReducer"

export const getPostsByActivity =
  (page: PostPage & { activityKey: string }) => async (client: HttpClient) => {
    const response = await client.get<PostDto[]>(`v5/activities/${pathSegment(page.activityKey)}/posts`, page)
    return readBody("GET v5/activities/:activityKey/posts", response, postListMapper)
  }
