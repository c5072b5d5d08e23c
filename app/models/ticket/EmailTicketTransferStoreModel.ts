/*
 * Loads transfers from the server by key and keeps them in a map. A request hands its result to
 * addEmailTicketTransfer only when it succeeds, so a failed one leaves the map alone and shows in
 * getEmailTicketTransferStatus. Readers look the transfer up by key afterwards.
 */
import { types } from "mobx-state-tree"

import { getEmailTicketTransfer } from "@/services/api/ticket/getEmailTicketTransfer"

import { addToMap } from "../helpers/addToMap"
import { asyncAction } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import {
  type EmailTicketTransfer,
  EmailTicketTransferModel,
  type EmailTicketTransferSnapshot,
} from "./EmailTicketTransferModel"

export const EmailTicketTransferStoreModel = types
  .model("EmailTicketTransferStore", { emailTicketTransfers: types.map(EmailTicketTransferModel) })
  .volatile(status("getEmailTicketTransfer"))
  .extend(withEnvironment)
  .views((self) => ({
    // Gives undefined until the transfer has been loaded.
    emailTicketTransferByKey(key: string): EmailTicketTransfer | undefined {
      return self.emailTicketTransfers.get(key)
    },
  }))
  .actions((self) => ({
    addEmailTicketTransfer(snapshot: EmailTicketTransferSnapshot) {
      // A transfer loaded again under the same key takes on the newer e-mail address instead of
      // becoming a second entry.
      addToMap(self.emailTicketTransfers, snapshot)
    },
  }))
  .actions((self) => ({
    getEmailTicketTransfer: asyncAction(self, (key: string) =>
      runRequest(self, "getEmailTicketTransfer", getEmailTicketTransfer(key), ({ emailTicketTransfer }) =>
        self.addEmailTicketTransfer(emailTicketTransfer),
      ),
    ),
  }))
