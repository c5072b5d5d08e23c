/*
 * Writes posts, comments and reactions in the name of an actor given in the body, and fills in
 * answers to questions. The first three routes pass the actor through checkKnown before they
 * write, so an unknown one leaves the state as it was. The answers route has no actor and works on
 * the questions that activity.ts collects.
 */
import type { FastifyInstance } from "fastify"

import type { Actor } from "../posts/Actor"
import { actorSchema } from "../posts/Actor"
import type { Post, ReactionType } from "../posts/Post"
import { reactionTypes } from "../posts/Post"
import { findPost, findReactable, setReaction, writeComment, writePost } from "../posts/write"
import { activityByKey } from "../records/activityRecord"
import { isKnownActor } from "../records/actorRecord"
import { notFound } from "../server/ApiError"
import { object, oneOf, text } from "../server/schemas"

/** What other people write: `/control/posts`, `/control/comments`, `/control/reactions`, `/control/answers`. */
export const postControlRoutes = async (app: FastifyInstance) => {
  const { state } = app

  // Throws instead of returning a result, so a route can go on as if the actor exists. The error
  // carries the type, which tells an unknown department from an unknown company.
  const checkKnown = (actor: Actor) => {
    if (!isKnownActor(state, actor)) throw notFound(`The ${actor.type}`)
  }

  app.post<{ Body: Pick<Post, "actor" | "message" | "target"> }>(
    "/posts",
    {
      schema: {
        body: object({
          actor: actorSchema,
          target: object({ type: oneOf("activity", "department", "company"), key: text }),
          message: text,
        }),
      },
    },
    async ({ body }) => {
      const { type, key } = body.target
      checkKnown(body.actor)
      // Departments and companies can be actors too, so the same check serves for them as targets.
      // An activity is no actor and is looked up by its key.
      if (type !== "activity") checkKnown({ type, key })
      else if (!activityByKey(state, key)) throw notFound("Activity")
      // The schema takes no files, so the empty list is added here to complete the post.
      return { postKey: writePost(state, { ...body, files: [] }).postKey }
    },
  )

  app.post<{ Body: { actor: Actor; postKey: string; message: string } }>(
    "/comments",
    { schema: { body: object({ actor: actorSchema, postKey: text, message: text }) } },
    async ({ body: { actor, postKey, message } }) => {
      checkKnown(actor)
      return { postCommentKey: writeComment(state, findPost(state, postKey), actor, message).postCommentKey }
    },
  )

  app.post<{ Body: { actor: Actor; target: { type: string; key: string }; type: ReactionType } }>(
    "/reactions",
    {
      schema: {
        body: object({
          actor: actorSchema,
          target: object({ type: oneOf("post", "post_comment"), key: text }),
          type: oneOf(...reactionTypes),
        }),
      },
    },
    async ({ body: { actor, target, type } }) => {
      checkKnown(actor)
      // Two types meet here: target.type says whether it is a post or a comment, and type is the
      // reaction itself.
      setReaction(findReactable(state, target), actor, type)
      return {}
    },
  )

  /** The host's answer to what a student asked about an activity. */
  app.post<{ Body: { activityKey: string; question: string; answer: string } }>(
    "/answers",
    { schema: { body: object({ activityKey: text, question: text, answer: text }) } },
    async ({ body: { activityKey, question, answer } }) => {
      // The text must match exactly, and of two questions with the same text the earlier one is
      // taken. An unknown activity gives undefined as well, so it ends in the same error as an
      // unknown question.
      const asked = activityByKey(state, activityKey)?.questions.find((one) => one.question === question)
      if (!asked) throw notFound("Question")
      // Changes the stored question in place. A second answer replaces the first and renews
      // answerUpdatedAt, while createdAt stays.
      Object.assign(asked, { answer, answerUpdatedAt: Date.now() })
      return asked
    },
  )
}
