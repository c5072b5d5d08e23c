/*
 * Carries over how often each reaction was given to a target, picks out the user's own, and
 * attaches the target they belong to.
 */
import { REACTION_TYPES, type ReactionTarget, type ReactionType } from "./reactionTypes"

export type ReactionsDto = {
  /** The user's own. */
  self: ReactionType | null
  thumbsUpCount: number
  fireCount: number
  redHeartCount: number
  partyPopperCount: number
}

/** Those of something that has just been written. */
export const NO_REACTIONS: ReactionsDto = {
  self: null,
  thumbsUpCount: 0,
  fireCount: 0,
  redHeartCount: 0,
  partyPopperCount: 0,
}

/**
 * A `self` that isn't among `REACTION_TYPES`, such as a type that the app doesn't know, becomes
 * null, as if the user hadn't reacted.
 */
export const reactionsMapper =
  (target: ReactionTarget) =>
  ({ self, thumbsUpCount, fireCount, redHeartCount, partyPopperCount }: ReactionsDto) => ({
    selectedReaction: REACTION_TYPES.find((type) => type === self) ?? null,
    thumbsUpCount,
    fireCount,
    redHeartCount,
    partyPopperCount,
    target,
  })
