/*
 * Gives a node that holds a text the label of its age, the check whether the signed-in user wrote
 * it, and the actions that overwrite its fields or copy it. Language and account are looked up
 * through the node when a view is read, not stored here.
 */
import type { IStateTreeNode } from "mobx-state-tree"

import { copyText } from "@/platform/clipboard/copyText"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { getTimeFromNow } from "../helpers/getTimeFromNow"
import { withAccount } from "../helpers/withAccount"
import { withRootStore } from "../helpers/withRootStore"
import type { Actor } from "./ActorModel"

type Message = IStateTreeNode & { author: Actor | null; createdAt: Date; message: string }

/** What posts and comments share: a text that somebody has written. */
export const withMessage = (self: Message) => ({
  views: {
    get timeSinceLabel(): string {
      return getTimeFromNow(self.createdAt, withRootStore(self).views.rootStore.settingsStore.language)
    },
    /** The user has written it. */
    get canEdit(): boolean {
      // Without the null check, a text with no author and a reader with no account could both
      // yield undefined and count as a match.
      return self.author !== null && self.author.key === withAccount(self).views.account?.uid
    },
  },
  actions: {
    showText(fields: { message?: string; updatedAt?: number }) {
      Object.assign(self, fields)
    },
    copy: asyncAction(self, function* (): Flow {
      try {
        yield copyText(self.message)
      } catch (error) {
        // A failed copy is logged and not thrown on.
        logger.error(error)
      }
    }),
  },
})
