/*
 * Runs a caller's test over one page of an activity's posts and returns the match's key with its
 * files, or undefined when none of these 15 at most fits. A failed request's result is passed on
 * as it is.
 */
import type { HttpClient } from "../HttpClient"
import { getPostsByActivity } from "./getPostsByActivity"

type Post = Extract<
  Awaited<ReturnType<ReturnType<typeof getPostsByActivity>>>,
  { kind: "ok" }
>["posts"][number]

/** Looks for a post among an activity's latest ones. */
export const findPost =
  (activityKey: string, isSought: (post: Post) => boolean) => async (client: HttpClient) => {
    const result = await getPostsByActivity({ activityKey, sortOrder: "desc", limit: 15 })(client)
    if (result.kind !== "ok") return result
    const post = result.posts.find(isSought)
    if (!post) return undefined
    // The page's files come from all its posts, so those of the others are dropped.
    const files = result.files.filter(({ fileKey }) => post.files.includes(fileKey))
    return { kind: "ok" as const, postKey: post.key, files }
  }
