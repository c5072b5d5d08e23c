/*
 * Withdraws an actor's reaction with a PUT. No type is sent: an actor holds one reaction per
 * target, so these two identify it.
 */
import type { HttpClient } from "../HttpClient"
import type { ActorReference } from "../post/ActorReference"
import { readOutcome } from "../readOutcome"
import type { ReactionTarget } from "./reactionTypes"

type HeldReaction = { target: ReactionTarget; actor: ActorReference }

export const deleteReaction = (reaction: HeldReaction) => async (client: HttpClient) =>
  readOutcome(await client.put("v5/reactions/delete", reaction))
