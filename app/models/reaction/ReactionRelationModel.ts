import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { ActorModel } from "../post/ActorModel"
import { ReactionTargetModel, ReactionTypeModel } from "./ReactionTargetModel"

/** How somebody has reacted to something. */
export const ReactionRelationModel = types
  .model("ReactionRelation", {
    /** Names the target and the actor. */
    key: types.identifier,
    /** None for a deleted user. */
    actor: types.maybeNull(ActorModel),
    target: ReactionTargetModel,
    reaction: ReactionTypeModel,
  })
  .actions((self) => ({
    setSelf(snapshot: SnapshotIn<typeof self>) {
      applyCheckedSnapshot(self, snapshot)
    },
  }))

export interface ReactionRelationInstance extends Instance<typeof ReactionRelationModel> {}
export type ReactionRelationSnapshot = SnapshotIn<typeof ReactionRelationModel>
