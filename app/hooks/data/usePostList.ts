/*
 * Loads the posts of an owner that keeps its own list and status. Until the owner is there,
 * `fetcher` and `dataKeys` are both undefined, and its arrival starts the load.
 */
import type { OperationStatus, PageOutcome } from "@/models/helpers/status"
import type { Post } from "@/models/post/PostModel"

import { useData } from "./useData"

type PostOwner = {
  key: string
  getPosts: (refresh?: boolean) => Promise<PageOutcome>
  getPostsStatus: OperationStatus
  postsByCreatedAt: Post[]
}

/** Begins the list of posts about something, once that has been loaded. */
export const usePostList = (owner: PostOwner | undefined) => {
  useData({
    fetcher: owner && (() => owner.getPosts()),
    dataKeys: owner?.key,
    disableRefreshOnFocus: true,
    disableRefreshOnInterval: true,
  })
  // Must stay below `useData`, since hooks have to run in the same order on each render.
  if (!owner) return undefined

  const { getPosts, getPostsStatus, postsByCreatedAt } = owner
  return { getPosts, getPostsStatus, posts: postsByCreatedAt }
}
