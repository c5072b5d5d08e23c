import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { partialPostCommentMapper, type PostCommentDto } from "./partialPostCommentMapper"

type Page = { postKey: string; lastPostCommentKey?: string; sortOrder: "asc"; limit: number }

/** Fetches a page of a post's comments: those after the last one, or the first of them. */
export const getPostComments =
  ({ postKey, ...page }: Page) =>
  async (client: HttpClient) => {
    const response = await client.get<PostCommentDto[]>(`v5/posts/${pathSegment(postKey)}/comments`, page)
    return readBody("GET v5/posts/:postKey/comments", response, (dtos) => ({
      comments: listMapper(partialPostCommentMapper(postKey), dtos),
      /** With those that can't be read. */
      count: dtos.length,
      lastKey: dtos.at(-1)?.postCommentKey,
    }))
  }
