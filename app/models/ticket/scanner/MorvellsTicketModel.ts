import dayjs from "dayjs"
import { type Instance, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import { undoConsumeTicket } from "@/services/api/ticket/undoConsumeTicket"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../../helpers/asyncAction"
import { resetStatus } from "../../helpers/resetStatus"
import { runRequest } from "../../helpers/runRequest"
import { type OperationStatus, status } from "../../helpers/status"
import { withAccount } from "../../helpers/withAccount"
import { withEnvironment } from "../../helpers/withEnvironment"
import { MorvellsTicketMembershipModel } from "./MorvellsTicketMembershipModel"

const statusTexts = {
  successfullyConsumed: "success",
  alreadyConsumed: "consumed-at",
  refunded: "refunded-at",
  transferred: "transferred-at",
} as const

/** The answer to one scan. */
export const MorvellsTicketModel = types
  .model("MorvellsTicket", {
    key: types.string,
    /** Where the scanner stands, which the server compares with the ticket. */
    activityKey: types.string,
    activityTitle: types.string,
    claimedAt: types.Date,
    requiredMemberships: types.maybeNull(types.array(MorvellsTicketMembershipModel)),
    /** The scan session's id, which lets its bearer scan. */
    sessionId: types.maybe(types.string),
    /** Tells this answer from the next. */
    sessionKey: types.string,
    status: types.enumeration(["alreadyConsumed", "refunded", "successfullyConsumed", "transferred"]),
    statusUpdatedAt: types.Date,
    ticketHolder: types.maybeNull(
      types.model({ name: types.string, email: types.string, type: types.enumeration(["user", "email"]) }),
    ),
    ticketTypeName: types.string,
  })
  .volatile(status("_undoConsume"))
  .volatile(() => ({
    /** From the organiser's wish to undo until that is done or given up. */
    undoingConsume: false as boolean,
  }))
  .extend(withEnvironment)
  .extend(withAccount)
  .views((self) => ({
    get formattedStatusUpdateTimestamp(): string {
      const updatedAt = dayjs(self.statusUpdatedAt)
      return translate(`ticket-scanner.ticket-details.status-update-timestamp.${statusTexts[self.status]}`, {
        dateOrTime: updatedAt.format(updatedAt.isSame(dayjs(), "day") ? "HH:mm" : "D MMM, YY"),
      })
    },
    get isUndoConsumable(): boolean {
      return self.status === "alreadyConsumed" || self.status === "successfullyConsumed"
    },
    get undoConsumeStatus(): OperationStatus | "initiated" {
      return self.undoingConsume && self._undoConsumeStatus === "idle" ? "initiated" : self._undoConsumeStatus
    },
  }))
  .actions((self) => ({
    initUndoConsume() {
      self.undoingConsume = true
      resetStatus(self, "_undoConsume")
    },
    /** Gives the undoing up, unless the server has been asked already: then only its answer ends it. */
    resetUndoConsume() {
      if (self._undoConsumeStatus === "pending") return
      self.undoingConsume = false
      resetStatus(self, "_undoConsume")
    },
    undoConsume: asyncAction(self, function* (): Flow {
      if (!self.undoingConsume || self._undoConsumeStatus === "pending") return

      const { activityKey, key: ticketKey, sessionId } = self
      const action = "undo_consume_ticket"
      const metadata = { activity_key: activityKey }
      // Only the server may know the ticket by its key, which lets its bearer in again.
      logger._record(action, { ...metadata, ticket_key: ticketKey })
      if (self.account) {
        void logger.loggerService.dispatchUserActionEvent({ action, targetKey: ticketKey, metadata })
      }
      yield* runRequest(
        self,
        "_undoConsume",
        undoConsumeTicket({ activityKey, ticketKey, sessionId }),
        () => {
          self.undoingConsume = false
          logger.log("undo_consume_ticket_success", { ticket_key: ticketKey })
        },
      )
    }),
  }))

export interface MorvellsTicket extends Instance<typeof MorvellsTicketModel> {}
