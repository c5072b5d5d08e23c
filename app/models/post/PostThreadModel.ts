import { types } from "mobx-state-tree"

import { getPostComments } from "@/services/api/post/getPostComments"
import { partialPostCommentMapper, type PostCommentDto } from "@/services/api/post/partialPostCommentMapper"
import { NO_REACTIONS } from "@/services/api/reaction/reactionsMapper"

import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { pressClock } from "../helpers/pressClock"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withAccount } from "../helpers/withAccount"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { type PostComment, PostCommentModel, type PostCommentSnapshot } from "./PostCommentModel"

const NEW_COMMENT_PAGE_SIZE = 10

/** The comments of a post, as far as they have been read. */
export const PostThreadModel = types
  .model("PostThread", {
    key: types.identifier,
    commentCount: types.number,
    comments: types.map(PostCommentModel),
    /** The user's own last comment, until the post is read again. */
    latestCreatedCommentKey: types.maybe(types.string),
    /** The user is told about new comments. */
    subscribed: false,
  })
  .volatile(status("getComments"))
  .volatile(() => ({
    /** Where paging goes on. The user's own comments may stand far behind it. */
    lastReadCommentKey: undefined as string | undefined,
    latestCreation: 0,
  }))
  .extend(withEnvironment)
  .extend(withAccount)
  .extend(withPagination({ initialOffsetIncrement: 40 }))
  .views((self) => ({
    get hasComments(): boolean {
      return self.commentCount !== 0
    },
    get commentsByCreatedAt(): PostComment[] {
      return [...self.comments.values()].sort((a, b) => a.createdAt.getTime() - b.createdAt.getTime())
    },
    commentByKey(key: string): PostComment | undefined {
      return self.comments.get(key)
    },
    /** What the server will say of a comment that the user has just written. */
    get mockPostCommentDto(): Pick<PostCommentDto, "actor" | "reactions"> {
      const actor = self.account?.postActorDto ?? { type: "user", user: null }
      return { actor, reactions: NO_REACTIONS }
    },
    getCommentsPaginationDto(refresh: boolean) {
      const lastPostCommentKey = refresh ? undefined : self.lastReadCommentKey
      return { lastPostCommentKey, sortOrder: "asc" as const }
    },
  }))
  .views((self) => ({
    get earliestComment(): PostComment | undefined {
      return self.commentsByCreatedAt[0]
    },
    get latestComment(): PostComment | undefined {
      return self.commentsByCreatedAt.at(-1)
    },
  }))
  .actions((self) => ({
    toggleLocalSubscription() {
      self.subscribed = !self.subscribed
    },
    addComment(comment: PostCommentSnapshot) {
      addToMap(self.comments, comment)
    },
  }))
  .actions((self) => ({
    addComments(comments: readonly PostCommentSnapshot[]) {
      comments.forEach(self.addComment)
    },
    /** Shows a comment that the server has just taken, until it is read from there. */
    addOwnComment(commentKey: string, message: string, createdAt: number) {
      self.latestCreation = pressClock.countAnswer()
      self.latestCreatedCommentKey = commentKey
      if (self.comments.has(commentKey)) return

      const times = { createdAt, updatedAt: createdAt }
      const dto = { ...self.mockPostCommentDto, ...times, postCommentKey: commentKey, message }
      self.addComment(partialPostCommentMapper(self.key)(dto))
    },
  }))
  .actions((self) => {
    /** Reads the page after a comment, or the first one, and tells whether more may follow. */
    function* readPage(refresh: boolean): Flow<boolean> {
      const { lastPostCommentKey, sortOrder } = self.getCommentsPaginationDto(refresh)
      const limit = self.offsetIncrement
      let isFull = false
      const request = getPostComments({ postKey: self.key, lastPostCommentKey, sortOrder, limit })
      yield* runRequest(self, "getComments", request, ({ comments, count, lastKey }) => {
        isFull = count >= limit
        self.addComments(comments)
        self.flipPage(count, limit)
        const isWholeThread = refresh && !isFull
        if (lastPostCommentKey !== self.lastReadCommentKey && !isWholeThread) return
        self.onLastPage = !isFull
        self.lastReadCommentKey = lastKey ?? lastPostCommentKey
      })
      return isFull
    }

    return {
      /** Loads the next page. A refresh reads the first one again, and what is new at the end. */
      getComments: asyncAction(self, function* (refresh: boolean = false): Flow {
        if (refresh ? self.getCommentsStatus === "pending" : self.onLastPage) return

        const isFirstRead = self.lastReadCommentKey === undefined
        const mayHaveMore = yield* readPage(refresh)
        if (refresh && mayHaveMore && !isFirstRead) yield* readPage(false)
      }),
      /** Reads what others have written while the user did. */
      getCommentsAfter: asyncAction(self, function* (lastPostCommentKey: string): Flow {
        const page = { lastPostCommentKey, sortOrder: "asc" as const, limit: NEW_COMMENT_PAGE_SIZE }
        const request = getPostComments({ postKey: self.key, ...page })
        yield* runRequest(self, "getComments", request, ({ comments }) => {
          // The user's own count once they are answered.
          const isNew = ({ key, author }: PostCommentSnapshot) =>
            !self.comments.has(key) && author?.key !== self.account?.uid
          self.commentCount += comments.filter(isNew).length
          self.addComments(comments)
        })
      }),
    }
  })
