/*
 * Fetches a page of a department's posts, with a result of the same shape as for an activity.
 * `departmentKey` is escaped for the path and is also sent as a query parameter.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { PostDto } from "./partialPostMapper"
import type { PostPage } from "./PostPage"
import { postListMapper } from "./postsReducer"

export const getPostsByDepartment =
  (page: PostPage & { departmentKey: string }) => async (client: HttpClient) => {
    const response = await client.get<PostDto[]>(
      `v5/departments/${pathSegment(page.departmentKey)}/posts`,
      page,
    )
    return readBody("GET v5/departments/:departmentKey/posts", response, postListMapper)
  }
