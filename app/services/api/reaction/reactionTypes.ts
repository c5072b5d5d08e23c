/** In the order in which the menu offers them. */
export const REACTION_TYPES = ["thumbs_up", "fire", "red_heart", "party_popper"] as const

export type ReactionType = (typeof REACTION_TYPES)[number]

export const REACTION_TARGET_TYPES = [
  "activity",
  "post",
  "post_comment",
  "company_ad",
  "offer",
  "job",
] as const

/** What somebody may react to. */
export type ReactionTarget = { type: (typeof REACTION_TARGET_TYPES)[number]; key: string }
