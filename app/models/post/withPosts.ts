import { type IStateTreeNode, types } from "mobx-state-tree"

import type { BadData, GeneralApiProblem, RequestFunction } from "@/services/api/ApiIndex"
import type { PostPage } from "@/services/api/post/PostPage"

import type { FileSnapshot } from "../file/FileModel"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import type { Environment } from "../helpers/Environment"
import { runRequest } from "../helpers/runRequest"
import type { OperationState, PageOutcome } from "../helpers/status"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import { type Post, PostModel, type PostSnapshot } from "./PostModel"

/** Posts that the post store holds, by their keys. */
export const PostReferencesModel = types.map(types.safeReference(PostModel, { acceptsUndefined: false }))

type PostList = { files: FileSnapshot[]; posts: PostSnapshot[] }
type PostListResult = ({ kind: "ok"; receivedCount: number } & PostList) | BadData | GeneralApiProblem

const getTime = ({ createdAt }: PostSnapshot) => Number(createdAt)

type Target = IStateTreeNode &
  OperationState<"getPosts"> & {
    key: string
    posts: (typeof PostReferencesModel)["Type"]
    readonly env: Environment
  }

/** The posts about something, as far as they have been read. `getRequest` asks for a page of them. */
export const withPosts =
  (getRequest: (key: string, page: PostPage) => RequestFunction<PostListResult>) => (self: Target) => {
    const pager = withPagination({ initialOffsetIncrement: 15 })()
    let newestRead = 0
    const postsByCreatedAt = (): Post[] =>
      [...self.posts.values()].sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime())

    const stores = () => withRootStore(self).views.rootStore

    const addPosts = (posts: readonly PostSnapshot[]): void => {
      const { postStore } = stores()
      postStore.addPosts(posts)
      for (const { key } of posts) if (postStore.postByKey(key)) self.posts.set(key, key)
    }
    const takePosts = ({ files, posts }: PostList): void => {
      stores().fileStore.addFiles(files)
      addPosts(posts)
      newestRead = Math.max(newestRead, ...posts.map(getTime))
    }

    return {
      views: {
        /** The newest first. */
        get postsByCreatedAt(): Post[] {
          return postsByCreatedAt()
        },
      },
      actions: {
        addPosts,
        takePosts,
        /** Loads the next page, back in time, or the newest posts again. */
        getPosts: asyncAction(self, function* (refresh: boolean = false): Flow<PageOutcome> {
          if (self.getPostsStatus === "pending" || (!refresh && pager.views.onLastPage)) return undefined

          const limit = pager.views.offsetIncrement
          const lastPostKey = refresh ? undefined : postsByCreatedAt().at(-1)?.key
          const request = getRequest(self.key, { lastPostKey, sortOrder: "desc", limit })
          const heldKeys = [...self.posts.keys()]
          return yield* runRequest(self, "getPosts", request, (list) => {
            if (refresh) {
              pager.actions.reread()
              const oldest = list.posts.at(-1)
              const isPageNew = list.receivedCount === limit && oldest && getTime(oldest) > newestRead
              // There may be more between them and those that are held, which paging would never come to.
              if (isPageNew) heldKeys.forEach((key) => self.posts.delete(key))
            }
            takePosts(list)
            // The next page would be this one again if none of its posts can be read.
            const isStuck = lastPostKey !== undefined && postsByCreatedAt().at(-1)?.key === lastPostKey
            pager.actions.flipPage(isStuck ? 0 : list.receivedCount, limit)
          })
        }),
      },
    }
  }
