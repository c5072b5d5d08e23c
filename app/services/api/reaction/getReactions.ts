/*
 * Fetches a page of the actors who reacted to one target, with one type of reaction or with all.
 * The result's `lastKey` is what the next call passes as `cursor`.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type ReactionRelationDto, reactionRelationMapper } from "./reactionRelationMapper"
import type { ReactionTarget, ReactionType } from "./reactionTypes"

export type GetReactionsParams = {
  targetKey: string
  targetType: ReactionTarget["type"]
  reactionType: ReactionType | "all"
}

/** Fetches who reacted to something: those after the actor at the cursor. */
export const getReactions =
  (page: GetReactionsParams & { cursor?: string; limit: number }) => async (client: HttpClient) => {
    const response = await client.get<ReactionRelationDto[]>("v5/reactions/actors", page)
    // The records name only the actor and the reaction, so the target is put together from the
    // request.
    const target = { key: page.targetKey, type: page.targetType }
    // An empty page gives a `count` of 0 and no `lastKey`.
    return readBody("GET v5/reactions/actors", response, (dtos) => ({
      reactions: listMapper(reactionRelationMapper(target), dtos),
      /** With those that can't be read. */
      count: dtos.length,
      lastKey: dtos.at(-1)?.actorKey,
    }))
  }
