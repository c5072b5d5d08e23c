/*
 * Keeps the reaction counts of one post or comment together with the user's own choice, and sends
 * changes of that choice. A press goes through choose, which updates the counts at once, records
 * the event and hands the request to sendToggles. The choice object reads the current and the
 * previous reaction and can set one, which is how a refused press is undone. Records that come in
 * pass through keep, so that an older one doesn't overwrite a press.
 */
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"
import type { ActorReference } from "@/services/api/post/ActorReference"
import { createReaction } from "@/services/api/reaction/createReaction"
import { deleteReaction } from "@/services/api/reaction/deleteReaction"
import type { ReactionType } from "@/services/api/reaction/reactionTypes"
import { logger, type RecordParams } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createChoice } from "../helpers/createChoice"
import { sendToggles } from "../helpers/sendToggles"
import { withEnvironment } from "../helpers/withEnvironment"
import { getRecordElement } from "./getRecordElement"
import { ReactionTargetModel, ReactionTypeModel } from "./ReactionTargetModel"

const counts = {
  fire: "fireCount",
  thumbs_up: "thumbsUpCount",
  red_heart: "redHeartCount",
  party_popper: "partyPopperCount",
} as const

/**
 * The order of the keys above is the order in which reactionList gives the types, whatever their
 * counts.
 */
const LISTED_TYPES = Object.keys(counts) as ReactionType[]

const ReactionsFieldsModel = types.model("Reactions", {
  /** The user's own. The counts include it. */
  selectedReaction: types.maybeNull(ReactionTypeModel),
  thumbsUpCount: types.number,
  fireCount: types.number,
  redHeartCount: types.number,
  partyPopperCount: types.number,
  target: ReactionTargetModel,
})

export type ReactionsSnapshot = SnapshotIn<typeof ReactionsFieldsModel>

/** How people have reacted to a post or a comment. */
export const ReactionsModel = ReactionsFieldsModel.extend(withEnvironment)
  .views((self) => ({
    // The user's own reaction is in the counts already, so it isn't added here: 2 fires and 1 red
    // heart make 3.
    get reactionCount(): number {
      return LISTED_TYPES.reduce((sum, type) => sum + self[counts[type]], 0)
    },
    /** The types that somebody has reacted with. */
    get reactionList(): ReactionType[] {
      return LISTED_TYPES.filter((type) => self[counts[type]] !== 0)
    },
  }))
  .views((self) => ({
    get reactionTypeCount(): number {
      return self.reactionList.length
    },
    get hasReactions(): boolean {
      return self.reactionCount !== 0
    },
  }))
  .actions((self) => ({
    // Takes the old reaction out of its count before adding the new one. From fire with counts 2
    // and 1, red_heart gives 1 and 2. The same type again leaves the counts as they were, and null
    // or undefined only subtracts.
    setSelectedReaction(type?: ReactionType | null) {
      if (self.selectedReaction) self[counts[self.selectedReaction]] -= 1
      if (type) self[counts[type]] += 1
      self.selectedReaction = type ?? null
    },
    // The fixed fields come after the spread, so they override a target, entities or metadata that
    // the caller passes.
    record: (fields: RecordParams, instant = false): Promise<void> =>
      logger.record(
        { ...fields, target: "thrd", entities: { postKey: self.target.key }, metadata: undefined },
        instant,
      ),
  }))
  .extend((self) => {
    let before: ReactionType | null = null
    const choice = createChoice<ReactionType | null>(
      () => self.selectedReaction,
      () => before,
      self.setSelectedReaction,
    )

    /** Shows at once. A refused change brings back what the server has. */
    const choose = (type: ReactionType | null, request: RequestFunction<{ kind: string }>) => {
      // Has to be read before the next line changes the selection; otherwise a removal would have
      // no type to record and a refusal nothing to return to.
      before = self.selectedReaction
      self.setSelectedReaction(type)
      // A removal is recorded under the reaction that it takes away. If there was none, nothing is
      // recorded, but the request is still handed on.
      const pressed = type ?? before
      if (pressed) {
        void self.record({ element: getRecordElement(pressed), action: type ? "tgln" : "tglf" })
      }
      return sendToggles(self, [choice], type, request)
    }

    return {
      views: {
        /** What the reactions become when a record comes in: one from before a press doesn't undo it. */
        keep(received: ReactionsSnapshot): ReactionsSnapshot {
          // The whole snapshot is kept, not just the selection: the counts include the press and
          // would no longer fit it if they came from the record.
          return choice.isAhead() ? getSnapshot(self) : received
        },
      },
      actions: {
        /** Adds the user's reaction, or replaces the one they had. */
        create: asyncAction(self, function* (type: ReactionType, actor: ActorReference): Flow {
          yield choose(type, createReaction({ target: getSnapshot(self.target), actor, type }))
        }),
        delete: asyncAction(self, function* (actor: ActorReference): Flow {
          yield choose(null, deleteReaction({ target: getSnapshot(self.target), actor }))
        }),
      },
    }
  })

export interface Reactions extends Instance<typeof ReactionsModel> {}
