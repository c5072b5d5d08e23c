/*
 * Describes what a reaction belongs to by a type and a key, and admits only the target and
 * reaction types that the API lists name.
 */
import { types } from "mobx-state-tree"

import { REACTION_TARGET_TYPES, REACTION_TYPES } from "@/services/api/reaction/reactionTypes"

export const ReactionTypeModel = types.enumeration("ReactionType", [...REACTION_TYPES])

/** What somebody may react to. */
export const ReactionTargetModel = types.model("ReactionTargetModel", {
  type: types.enumeration("ReactionTargetType", [...REACTION_TARGET_TYPES]),
  key: types.string,
})
