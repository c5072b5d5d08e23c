/*
 * Keeps the key and the e-mail address of one transfer and lets a newer snapshot overwrite them.
 */
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"

/** A ticket on its way to somebody by e-mail. */
export const EmailTicketTransferModel = types
  .model("EmailTicketTransfer", { key: types.identifier, email: types.string })
  .actions((self) => ({
    // The key is an identifier, which mobx-state-tree doesn't let change, so the snapshot must
    // carry the same one.
    setSelf(snapshot: { key: string; email: string }) {
      applyCheckedSnapshot(self, snapshot)
    },
  }))

export interface EmailTicketTransfer extends Instance<typeof EmailTicketTransferModel> {}
export type EmailTicketTransferSnapshot = SnapshotIn<typeof EmailTicketTransferModel>
