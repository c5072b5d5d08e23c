import type { HttpClient } from "../HttpClient"
import { getPostComments } from "./getPostComments"

type Comment = Extract<
  Awaited<ReturnType<ReturnType<typeof getPostComments>>>,
  { kind: "ok" }
>["comments"][number]

const PAGE_SIZE = 40

/** Reads on from a comment, or from the first one, until it comes to the one that is looked for. */
export const findPostComment =
  (postKey: string, lastPostCommentKey: string | undefined, isSought: (comment: Comment) => boolean) =>
  async (client: HttpClient) => {
    let lastKey = lastPostCommentKey
    while (true) {
      const page = { postKey, lastPostCommentKey: lastKey, sortOrder: "asc" as const, limit: PAGE_SIZE }
      const result = await getPostComments(page)(client)
      if (result.kind !== "ok") return result
      const comment = result.comments.find(isSought)
      if (comment) return { kind: "ok" as const, commentKey: comment.key }
      if (result.count < PAGE_SIZE || !result.lastKey) return undefined
      lastKey = result.lastKey
    }
  }
