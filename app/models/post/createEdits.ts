/*
 * Shows an edited text at once and sends it, with `createSaves` handling the fields and this code
 * the status, the outcome and the log. The caller says how its fields are read, shown and sent, so
 * nothing here depends on the kind of text.
 */
import type { IStateTreeNode } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"
import { asChange } from "@/services/api/asChange"
import type { ActorReference } from "@/services/api/post/ActorReference"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createSaves } from "../helpers/createSaves"
import type { Environment } from "../helpers/Environment"
import { isAccepted } from "../helpers/isAccepted"
import type { OperationState, RequestOutcome } from "../helpers/status"

type Message = IStateTreeNode &
  OperationState<"edit"> & { readonly env: Environment; key: string; loggermeta: Record<string, unknown> }

type Options<Fields> = {
  read: () => Fields
  show: (fields: Partial<Fields>) => void
  /** What an edit changes. */
  getFields: (message: string) => Fields
  getRequest: (edit: { message: string; actor: ActorReference }) => RequestFunction<{ kind: string }>
  userAction: string
}

/** The changes that the author of a text makes to it. `edit` is the action: it shows at once. */
export const createEdits = <Fields extends object>(
  self: Message,
  { read, show, getFields, getRequest, userAction }: Options<Fields>,
) => {
  const { keep, save } = createSaves(self, read, show)
  // Numbers the edits of one text. With two under way it stands at 2, so the answer to edit 1
  // leaves the status alone and edit 2 settles it.
  let latestEdit = 0

  return {
    keep,
    edit: asyncAction(self, function* (message: string, actor: ActorReference): Flow<RequestOutcome> {
      const currentEdit = ++latestEdit
      self.editStatus = "pending"
      // The callback returns the fields if the server accepts them, and undefined if not.
      const isTaken: boolean = yield save(getFields(message), async (fields) =>
        (await isAccepted(self.env, asChange(getRequest({ message, actor })))) ? fields : undefined,
      )
      const outcome = isTaken ? "done" : "error"
      // Nobody misses a text that they have replaced.
      if (currentEdit === latestEdit) self.editStatus = outcome
      // A replaced edit is still recorded if it was taken, and its caller still gets its own
      // outcome.
      if (isTaken) logger.recordUserAction(userAction, self.key, self.loggermeta)
      return outcome
    }),
  }
}
