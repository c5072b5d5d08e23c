/*
 * Lets students read, write, edit, flag and follow posts and their comments. Writes in an actor's
 * name run checkActor first, to see that the caller may speak as that actor, and then hand over to
 * the writing functions with the shared state or an entry from it. Flags and subscriptions carry
 * no actor and count for the signed-in user. What is read goes through postRecord or
 * commentRecord, built for that user.
 */
import type { FastifyInstance } from "fastify"

import type { Actor } from "../posts/Actor"
import { actorSchema, checkActor } from "../posts/Actor"
import type { Post } from "../posts/Post"
import { editEntry, findComment, findPost, writeComment, writePost } from "../posts/write"
import { activityByKey } from "../records/activityRecord"
import { commentRecord, postRecord } from "../records/postRecord"
import { notFound } from "../server/ApiError"
import { pageAfter } from "../server/paging"
import { list, object, oneOf, orNull, text } from "../server/schemas"
import { takeUploads } from "../uploads/takeUploads"

type PostKey = { Params: { postKey: string } }
type CommentKey = { Params: { postKey: string; commentKey: string } }
type Message = { Body: { actor: Actor; message: string } }
type NewPost = Message["Body"] & { target: Post["target"]; fileUploadKeys: string[] | null }
type PostsQuery = { lastPostKey?: string; limit?: string }

const message = { schema: { body: object({ actor: actorSchema, message: text }) } }

export const postRoutes = async (app: FastifyInstance) => {
  const { state } = app

  // Sorts newest first before paging, since the cursor means a place in that order. Posts written
  // between two requests land ahead of the cursor and shift nothing, unlike with an offset.
  const newestOn = (uid: string, type: Post["target"]["type"], key: string, query: PostsQuery) => {
    const posts = state.posts
      .filter(({ target }) => target.type === type && target.key === key)
      .toSorted((one, other) => other.createdAt - one.createdAt)
    return pageAfter(posts, ({ postKey }) => postKey === query.lastPostKey, query).map((post) =>
      postRecord(state, uid, post),
    )
  }

  app.get<{ Params: { activityKey: string }; Querystring: PostsQuery }>(
    "/v5/activities/:activityKey/posts",
    async ({ params, query, uid }) => newestOn(uid, "activity", params.activityKey, query),
  )
  app.get<{ Params: { departmentKey: string }; Querystring: PostsQuery }>(
    "/v5/departments/:departmentKey/posts",
    async ({ params, query, uid }) => newestOn(uid, "department", params.departmentKey, query),
  )

  app.get<PostKey>("/v5/posts/:postKey", async ({ params, uid }) =>
    postRecord(state, uid, findPost(state, params.postKey)),
  )

  app.post<{ Body: NewPost }>(
    "/v5/posts",
    {
      schema: {
        body: object({
          actor: actorSchema,
          message: text,
          target: object({ type: oneOf("activity"), key: text }),
          fileUploadKeys: orNull(list(text)),
        }),
      },
    },
    async (request) => {
      // The upload keys stay out of the post; writePost gets the files they lead to.
      const { fileUploadKeys, ...post } = request.body
      checkActor(request, post.actor)
      // Checked before takeUploads, so a wrong activity key is refused with the uploads untouched.
      if (!activityByKey(state, post.target.key)) throw notFound("Activity")
      // takeUploads runs while this argument is built, so if it throws no post has been written.
      // Null keys count as an empty list.
      const { postKey, files } = writePost(state, {
        ...post,
        files: takeUploads(state, request.uid, fileUploadKeys ?? []),
      })
      // A post without pictures answers null, not an empty list.
      return { postKey, files: files.length > 0 ? files : null }
    },
  )

  app.patch<PostKey & Message>("/v5/posts/:postKey", message, async (request) => {
    checkActor(request, request.body.actor)
    // The actor goes along because the right to act as somebody doesn't make the post theirs.
    editEntry(findPost(state, request.params.postKey), request.body.actor, request.body.message)
    return {}
  })

  app.put<PostKey>("/v5/posts/:postKey/flag", async ({ params, uid }) => {
    // A set holds each user once, so flagging again changes nothing.
    findPost(state, params.postKey).flaggedBy.add(uid)
    return {}
  })
  app.put<PostKey>("/v5/posts/:postKey/subscribe", async ({ params, uid }) => {
    findPost(state, params.postKey).subscribers.add(uid)
    return {}
  })
  app.put<PostKey>("/v5/posts/:postKey/unsubscribe", async ({ params, uid }) => {
    findPost(state, params.postKey).subscribers.delete(uid)
    return {}
  })

  // Comments are paged in the order they are stored, with no sorting here.
  app.get<PostKey & { Querystring: { lastPostCommentKey?: string; limit?: string } }>(
    "/v5/posts/:postKey/comments",
    async ({ params, query, uid }) =>
      pageAfter(
        findPost(state, params.postKey).comments,
        ({ postCommentKey }) => postCommentKey === query.lastPostCommentKey,
        query,
      ).map((comment) => commentRecord(state, uid, comment)),
  )

  app.post<PostKey & Message>("/v5/posts/:postKey/comments", message, async (request) => {
    const { actor, message } = request.body
    checkActor(request, actor)
    const post = findPost(state, request.params.postKey)
    const { postCommentKey } = writeComment(state, post, actor, message)
    return { postCommentKey }
  })

  app.patch<CommentKey & Message>("/v5/posts/:postKey/comments/:commentKey", message, async (request) => {
    const { postKey, commentKey } = request.params
    checkActor(request, request.body.actor)
    // Looks for the comment within its post, so the two keys have to belong together.
    const comment = findComment(findPost(state, postKey), commentKey)
    editEntry(comment, request.body.actor, request.body.message)
    // Set after editEntry, so an edit that throws leaves the old time.
    comment.updatedAt = Date.now()
    return {}
  })

  app.put<CommentKey>("/v5/posts/:postKey/comments/:commentKey/flag", async ({ params, uid }) => {
    findComment(findPost(state, params.postKey), params.commentKey).flaggedBy.add(uid)
    return {}
  })
}
