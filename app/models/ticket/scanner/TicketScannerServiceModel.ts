import { cast, toGenerator, types } from "mobx-state-tree"

import { type ApiError, getApiError } from "@/services/api/ApiIndex"
import { consumeTicket } from "@/services/api/ticket/consumeTicket"
import { logger } from "@/utils/logger/LoggerIndex"
import { maskLink } from "@/utils/secrets"

import { asyncAction, type Flow, type Generation } from "../../helpers/asyncAction"
import { fittingFields } from "../../helpers/fittingFields"
import { resetStatus } from "../../helpers/resetStatus"
import { status } from "../../helpers/status"
import { withAccount } from "../../helpers/withAccount"
import { withEnvironment } from "../../helpers/withEnvironment"
import { getConsumeTicketStatus } from "./getConsumeTicketStatus"
import { type MorvellsTicket, MorvellsTicketModel } from "./MorvellsTicketModel"
import { recordScan } from "./recordScan"
import { scanErrorTexts } from "./scanErrorTexts"

export type ScannerStatus = MorvellsTicket["status"] | ReturnType<typeof getConsumeTicketStatus>

/** Sends what the scanner at the door reads, and holds the answer to the last scan while it is shown. */
export const TicketScannerServiceModel = types
  .model("TicketScannerService", {
    morvellsTicket: types.maybe(MorvellsTicketModel),
    /** The `sessionKey` of the answer whose sheet has begun to close. */
    dismissedMorvellsTicketSessionKey: types.maybe(types.string),
  })
  .volatile(status<"consumeTicket", ApiError>("consumeTicket"))
  /** The open scanner that scans: links open one on top of another. */
  .volatile((): { visitor?: string } => ({ visitor: undefined }))
  .extend(withEnvironment)
  .extend(withAccount)
  .views((self) => ({
    get status(): ScannerStatus {
      return self.morvellsTicket?.status ?? getConsumeTicketStatus(self.consumeTicketStatus)
    },
    /** Other than `status`, never that of an older scan while a newer one is out or has failed. */
    get feedbackStatus(): ScannerStatus {
      const { consumeTicketStatus, morvellsTicket } = self
      return consumeTicketStatus === "done" && morvellsTicket
        ? morvellsTicket.status
        : getConsumeTicketStatus(consumeTicketStatus)
    },
    get consumeTicketErrorTxs() {
      return scanErrorTexts(self.consumeTicketError?.code)
    },
  }))
  .views((self) => ({
    get hideFeedbackSheet(): boolean {
      const undoStatus = self.morvellsTicket?.undoConsumeStatus ?? "idle"
      return (
        self.status === "consumeTicketIdle" ||
        self.status === "consumeTicketPending" ||
        !["idle", "initiated"].includes(undoStatus)
      )
    },
  }))
  .actions((self) => {
    const visits: Generation = { current: 0 }
    return {
      consumeTicket: asyncAction(
        self,
        function* (activityKey: string, ticketKey: string, sessionId?: string): Flow {
          self.consumeTicketError = undefined
          self.consumeTicketStatus = "pending"
          try {
            // Any code may come before the camera, also that of a link with a scan session.
            const metadata = { ticket_key: maskLink(ticketKey) }
            recordScan(self, "scan_to_consume_ticket", activityKey, metadata)

            const request = consumeTicket({ activityKey, ticketKey, sessionId })
            const result = yield* toGenerator(self.env.api.call(request))
            if (result.kind !== "ok") {
              self.consumeTicketStatus = "error"
              self.consumeTicketError =
                result.kind === "unauthorized" ? { code: "401", metadata: null } : getApiError(result)
              logger.apiError(result)
              return
            }
            // The library's own complaint would quote the answer, with its holder and the session.
            // Whoever has been let in must not look refused for a detail of the answer.
            const ticket = fittingFields(MorvellsTicketModel, result.morvellsTicket)
            if (!MorvellsTicketModel.is(ticket)) throw new Error("A scan's answer is incomplete")
            self.morvellsTicket = cast(ticket)
            self.consumeTicketStatus = "done"
            recordScan(self, "scan_to_consume_ticket_success", activityKey, metadata)
          } catch (error) {
            self.consumeTicketStatus = "error"
            logger.error(error)
          }
        },
        visits,
      ),
      /** The sheet has begun to close. */
      setShouldResetMorvellsTicket() {
        self.dismissedMorvellsTicketSessionKey = self.morvellsTicket?.sessionKey
      },
      /** The sheet has closed. An answer that came in meanwhile stays. */
      resetMorvellsTicket() {
        const { consumeTicketStatus, dismissedMorvellsTicketSessionKey: dismissedKey, morvellsTicket } = self
        // Beside a ticket, a failure is that of a later scan, and has yet to be shown.
        const hasNewFailure = morvellsTicket !== undefined && consumeTicketStatus === "error"
        if (!dismissedKey || morvellsTicket?.sessionKey === dismissedKey) self.morvellsTicket = undefined
        if (!hasNewFailure) resetStatus(self, "consumeTicket")
        self.dismissedMorvellsTicketSessionKey = undefined
      },
      /** The scanner is out of sight. The answer to a scan that is still out will be shown on the return. */
      resetScanner() {
        self.morvellsTicket = undefined
        resetStatus(self, "consumeTicket")
      },
      /** Another scanner takes over: an answer that comes now must not show up at another activity's door. */
      startVisit(visitor: string) {
        if (visitor === self.visitor) return
        self.visitor = visitor
        visits.current++
        self.morvellsTicket = undefined
        self.consumeTicketStatus = "idle"
        self.consumeTicketError = undefined
      },
    }
  })
