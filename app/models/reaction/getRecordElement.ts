import type { ReactionType } from "@/services/api/reaction/reactionTypes"

const elements = {
  thumbs_up: "btn_rctn_lk",
  fire: "btn_rctn_fr",
  red_heart: "btn_rctn_ht",
  party_popper: "btn_rctn_ce",
} as const

/** How event records call the button of a reaction. */
export const getRecordElement = (type: ReactionType) => elements[type]
