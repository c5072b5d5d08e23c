/*
 * Adds, removes and lists reactions on posts and comments. The three routes find their target
 * through `findReactable` and work on its `reactions` array in the shared state. The two that
 * write call `checkActor` first; its result is ignored, so it stops a request by throwing, before
 * anything has changed.
 */
import type { FastifyInstance } from "fastify"

import type { Actor } from "../posts/Actor"
import { actorSchema, checkActor, isSameActor } from "../posts/Actor"
import type { ReactionType } from "../posts/Post"
import { reactionTypes } from "../posts/Post"
import { findReactable, setReaction } from "../posts/write"
import { actorRecord } from "../records/actorRecord"
import { pageAfter } from "../server/paging"
import { object, oneOf, text } from "../server/schemas"

type Target = { type: string; key: string }
/**
 * `cursor` and `limit` are typed here but left out of the route's schema, so the paging code gets
 * them unchecked.
 */
type ActorsQuery = {
  targetKey: string
  targetType: string
  reactionType: ReactionType | "all"
  cursor?: string
  limit?: string
}

const target = object({ type: oneOf("post", "post_comment"), key: text })

export const reactionRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.put<{ Body: { target: Target; actor: Actor; type: ReactionType } }>(
    "/v5/reactions/create",
    { schema: { body: object({ target, actor: actorSchema, type: oneOf(...reactionTypes) }) } },
    async (request) => {
      const { target, actor, type } = request.body
      checkActor(request, actor)
      setReaction(findReactable(state, target), actor, type)
      return {}
    },
  )

  app.put<{ Body: { target: Target; actor: Actor } }>(
    "/v5/reactions/delete",
    { schema: { body: object({ target, actor: actorSchema }) } },
    async (request) => {
      const { target, actor } = request.body
      checkActor(request, actor)
      const entry = findReactable(state, target)
      // The new array is put on the entry itself, which is how the change lands in the state. If
      // the actor had no reaction, the list keeps its contents and the call still succeeds.
      entry.reactions = entry.reactions.filter((reaction) => !isSameActor(reaction.actor, actor))
      return {}
    },
  )

  app.get<{ Querystring: ActorsQuery }>(
    "/v5/reactions/actors",
    {
      schema: {
        querystring: object({
          targetKey: text,
          targetType: text,
          reactionType: oneOf("all", ...reactionTypes),
        }),
      },
    },
    async ({ query }) => {
      const { targetKey, targetType, reactionType, cursor } = query
      const wanted = findReactable(state, { type: targetType, key: targetKey }).reactions.filter(
        ({ type }) => reactionType === "all" || type === reactionType,
      )
      // The cursor is the key of an actor: with actors a, b and c, cursor "b" marks the second
      // entry for `pageAfter`. The `actorKey` in a record can thus serve as the next cursor.
      return pageAfter(wanted, ({ actor }) => actor.key === cursor, query).map(({ actor, type }) => ({
        ...actorRecord(state, actor),
        actorKey: actor.key,
        reaction: { type },
      }))
    },
  )
}
