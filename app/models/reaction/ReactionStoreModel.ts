import { types } from "mobx-state-tree"

import { getReactions, type GetReactionsParams } from "@/services/api/reaction/getReactions"

import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { type RequestOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import {
  type ReactionRelationInstance,
  ReactionRelationModel,
  type ReactionRelationSnapshot,
} from "./ReactionRelationModel"

const PAGE_SIZE = 10

type ReactionFilter = GetReactionsParams["reactionType"]

/** Who has reacted to what, as far as the lists of it have been read. */
export const ReactionStoreModel = types
  .model("ReactionStoreModel", { reactions: types.map(ReactionRelationModel) })
  .volatile(status("getReactions"))
  // Each list has its own: another one of the same target holds other people, or has been read further.
  .volatile(() => ({ cursors: new Map<string, string>() }))
  .extend(withEnvironment)
  .views((self) => ({
    get reactionList(): ReactionRelationInstance[] {
      return [...self.reactions.values()]
    },
    reactionListByFilter(
      list: readonly ReactionRelationInstance[],
      filter: ReactionFilter,
      targetKey: string,
    ): ReactionRelationInstance[] {
      return list.filter(
        ({ target, reaction }) => target.key === targetKey && (filter === "all" || reaction === filter),
      )
    },
    /** The last actor that a list has been read to. */
    cursorByTargetKey(filter: ReactionFilter, targetKey: string): string | undefined {
      return self.cursors.get(`${filter}/${targetKey}`)
    },
  }))
  .actions((self) => ({
    addReactions(reactions: readonly ReactionRelationSnapshot[]) {
      reactions.forEach((reaction) => addToMap(self.reactions, reaction))
    },
  }))
  .actions((self) => {
    let closeCount = 0
    /** The targets whose lists begin anew with the next page. */
    const closedTargets = new Set<string>()

    const forget = (relations: readonly ReactionRelationInstance[]) =>
      relations.forEach(({ key }) => self.reactions.delete(key))
    const listOf = (targetKey: string) => self.reactionListByFilter(self.reactionList, "all", targetKey)

    return {
      /** Loads the next people of a list: a page that another list has shown here already leads on to the next. */
      getReactions: asyncAction(self, function* (params: GetReactionsParams): Flow<RequestOutcome> {
        const { targetKey, reactionType } = params
        const countBefore = closeCount
        let isKnownPage: boolean
        let outcome: RequestOutcome
        do {
          isKnownPage = false
          const cursor = self.cursorByTargetKey(reactionType, targetKey)
          const request = getReactions({ ...params, cursor, limit: PAGE_SIZE })
          outcome = yield* runRequest(self, "getReactions", request, (page) => {
            if (countBefore !== closeCount) return
            if (closedTargets.delete(targetKey)) forget(listOf(targetKey))
            if (!page.lastKey || page.lastKey === cursor) return
            isKnownPage =
              page.count === PAGE_SIZE && page.reactions.every(({ key }) => self.reactions.has(key))
            self.addReactions(page.reactions)
            self.cursors.set(`${reactionType}/${targetKey}`, page.lastKey)
          })
        } while (isKnownPage)
        return outcome
      }),
      /**
       * Has the lists of a target read anew when they open again: people may have taken back their reactions. The
       * first ones show until then, few enough for a list to ask for more at once.
       */
      closeLists(targetKey: string) {
        closeCount++
        closedTargets.add(targetKey)
        forget(listOf(targetKey).slice(PAGE_SIZE))
        for (const list of self.cursors.keys()) if (list.endsWith(`/${targetKey}`)) self.cursors.delete(list)
      },
    }
  })
