import { type ActorDto, actorMapper } from "../post/actorMapper"
import { requiredText } from "../requiredText"
import type { ReactionTarget, ReactionType } from "./reactionTypes"

export type ReactionRelationDto = ActorDto & { actorKey: string; reaction: { type: ReactionType } }

/** The same actor may have reacted to several targets: the key names both. */
export const reactionRelationMapper = (target: ReactionTarget) => (dto: ReactionRelationDto) => ({
  key: `${target.key}/${requiredText(dto.actorKey, "actorKey")}`,
  actor: actorMapper(dto),
  reaction: dto.reaction.type,
  target,
})
