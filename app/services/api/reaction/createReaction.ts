/*
 * Sends target, actor and reaction type together as the body of a PUT. The path holds no key, so
 * nothing has to be escaped.
 */
import type { HttpClient } from "../HttpClient"
import type { ActorReference } from "../post/ActorReference"
import { readOutcome } from "../readOutcome"
import type { ReactionTarget, ReactionType } from "./reactionTypes"

type NewReaction = { target: ReactionTarget; actor: ActorReference; type: ReactionType }

/** Also replaces the reaction that the actor had. */
export const createReaction = (reaction: NewReaction) => async (client: HttpClient) =>
  readOutcome(await client.put("v5/reactions/create", reaction))
