/*
 * Holds one ticket and runs the two ways of giving it away, to another user of the app or by
 * email. Loaded records come in through setSelf, while both transfers go through giveTo, which
 * sends the request, marks the ticket as given and reloads the activity's tickets after an error.
 * Both paths write latestNews, so that a slow reply can't undo what a later answer has brought.
 * The status and the failure texts are derived from the dates and the volatile request statuses.
 */
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import type { RequestFunction } from "@/services/api/ApiIndex"
import { transferTicket } from "@/services/api/ticket/transferTicket"
import { transferTicketByEmail } from "@/services/api/ticket/transferTicketByEmail"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"
import { logger } from "@/utils/logger/LoggerIndex"
import { buildContext } from "@/utils/records/buildContext"
import { formatDay } from "@/utils/formatDay"

import { ActivityLocationModel } from "../activity/ActivityLocationModel"
import type { Activity } from "../activity/ActivityModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { modelAsserter } from "../helpers/modelAsserter"
import { pressClock } from "../helpers/pressClock"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { CoverImageModel } from "../value/CoverImageModel"
import { CurrencyModel } from "../value/CurrencyModel"
import { getPriceLabel } from "../value/getPriceLabel"
import { createTransferSender } from "./createTransferSender"
import { getTicketStatus, type TicketStatus } from "./getTicketStatus"
import { RequestedInfoAnswerModel } from "./RequestedInfoAnswerModel"
import { type TransferTicketError, transferTicketErrorMessage } from "./transferTicketErrorMessage"

/**
 * A date that is left out of a snapshot becomes null.
 */
const maybeDate = types.maybeNull(types.Date)

/**
 * A membership without a name or logoUrl is invalid, though an empty string will do. The other
 * fields may be null.
 */
export const TicketMembershipModel = types.model({
  expiredAt: maybeDate,
  logoUrl: types.string,
  memberName: types.maybeNull(types.string),
  name: types.string,
  validFrom: maybeDate,
})

/** Its details may be missing: the key alone opens the door. */
const _TicketModel = types.model("Ticket", {
  /** Also what the ticket's QR code holds. */
  key: types.identifier,
  activityCoverImage: CoverImageModel,
  activityEndDate: maybeDate,
  activityKey: types.string,
  activityLocation: types.maybeNull(ActivityLocationModel),
  activityStartDate: maybeDate,
  activityTitle: "",
  consumedAt: maybeDate,
  /** When the ticket became the user's. */
  claimedAt: maybeDate,
  currency: types.maybeNull(CurrencyModel),
  description: types.maybeNull(types.string),
  emailTransferredAt: maybeDate,
  emailTransferredTo: types.maybeNull(types.string),
  isTransferable: false,
  memberships: types.maybeNull(types.array(TicketMembershipModel)),
  name: "",
  price: types.maybeNull(types.number),
  refundedAt: maybeDate,
  requestedInfoAnswers: types.maybeNull(types.array(RequestedInfoAnswerModel)),
  transferredAt: maybeDate,
  /** The user sees the ticket right now. */
  isViewabel: false,
})

/**
 * Fields with a default or a nullable type may be left out here, but key and activityKey may not.
 */
export type TicketSnapshot = SnapshotIn<typeof _TicketModel>
export type TicketMembership = Instance<typeof TicketMembershipModel>

type TransferTicketForm = { email: string }
/**
 * What the form holds. The confirmation stays in the app and isn't part of the request.
 */
export type TransferTicketByEmailForm = {
  firstName: string
  lastName: string
  email: string
  emailConfirmation: string
  foodPreferences: string | null
}

/** A ticket that the user owns, or has owned. */
export const TicketModel = _TicketModel
  .volatile(status<"transferTicket", TransferTicketError>("transferTicket"))
  .volatile(status("transferTicketByEmail"))
  .volatile(() => ({
    /** Replies to earlier loads know less of the ticket than the app does. */
    latestNews: 0,
    /** Whom the latest transfer was meant for. */
    latestRecipient: "",
    /** Which user of the app has the ticket now, where that is known. */
    transferredTo: undefined as string | undefined,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    // Computed from the ticket's own dates, so setting one of them, as setTransferred does,
    // changes the status at once.
    get status(): TicketStatus {
      return getTicketStatus(self)
    },
    // Null means that the price isn't known and gives no label, whereas 0 is a real price and
    // reads as free. A plain truth test would mix up the two.
    get priceLabel(): string | undefined {
      if (self.price === null) return undefined
      return self.price === 0
        ? translate("ticket.free:label").toUpperCase()
        : getPriceLabel(self.price, self.currency)
    },
    // Some languages write weekdays in lower case, hence the capital.
    get formattedStartDate(): string | undefined {
      return self.activityStartDate
        ? capitalizeFirstLetter(formatDay(self.activityStartDate, "dddd, D MMM"))
        : undefined
    },
    // Looked up by key on demand, so a ticket works without its activity. Callers must handle
    // undefined.
    get activity(): Activity | undefined {
      return self.rootStore.activityStore.activityByKey(self.activityKey)
    },
    get transferTicketErrorMessage(): string | undefined {
      return self.transferTicketError && transferTicketErrorMessage(self.transferTicketError)
    },
    // Covers both ways of transfer. The ticket store uses it to find failures that the student
    // hasn't seen.
    get hasFailedTransfer(): boolean {
      return self.transferTicketStatus === "error" || self.transferTicketByEmailStatus === "error"
    },
  }))
  .views((self) => ({
    // Goes by the status and not by the dates: a ticket with both transferredAt and refundedAt is
    // refunded and doesn't count, but one with emailTransferredAt does even when refunded.
    get isGivenAway(): boolean {
      return self.status === "transferred" || self.status === "emailTransferred"
    },
  }))
  .views((self) => ({
    /** Somebody has the ticket, but not by a transfer that has just worked here or is still out. */
    get isGivenAwayElsewhere(): boolean {
      // With transferredAt set, a status of "error" gives true and "done" gives false. While a
      // transfer is pending this stays false too, so a reload in between doesn't blame somebody
      // else.
      const statuses = [self.transferTicketStatus, self.transferTicketByEmailStatus]
      return self.isGivenAway && !statuses.some((each) => each === "pending" || each === "done")
    },
    /** Why a transfer has failed, or can't be made any more. */
    get transferFailure(): string {
      // That the ticket has gone outweighs the error of the latest try. Transfers by email keep no
      // typed error, so they fall back on the general text.
      if (!self.isGivenAway) return self.transferTicketErrorMessage ?? translate("ticket.transfer.failure")
      // The email address is part of the record and can come with a load, whereas transferredTo is
      // volatile and known just after a transfer made here. With neither, the text names nobody.
      const email = self.emailTransferredTo ?? self.transferredTo
      return email
        ? translate("ticket.transfer.already-transferred-to", { email })
        : translate("ticket.transfer.already-transferred")
    },
  }))
  .actions((self) => ({
    /** Takes over what a load has brought, unless more has been heard since that left. What the record lacks stays. */
    setSelf(snapshot: TicketSnapshot) {
      // Example: a refresh leaves, a transfer succeeds, and then the refresh is answered with the
      // ticket as it was. The transfer has moved latestNews on, so that answer is dropped.
      if (pressClock.isBefore(self.latestNews)) return
      self.latestNews = pressClock.getKnown()
      // Later spreads win: a field that the snapshot lacks keeps its held value, while one that it
      // has replaces it, null included. isViewabel comes last because it belongs to the screen,
      // and a record must not reset it.
      applyCheckedSnapshot(self, { ...getSnapshot(self), ...snapshot, isViewabel: self.isViewabel })
    },
    // The date is the phone's own until a later load brings the server's. Counting the answer
    // first keeps loads that left earlier from clearing it.
    setTransferred(email: string) {
      self.latestNews = pressClock.countAnswer()
      self.transferredAt = new Date()
      self.transferredTo = email
    },
    // The counterpart of setTransferred for email. It fills the pair of fields that
    // getTicketStatus ranks above all others.
    setEmailTransferred(email: string) {
      self.latestNews = pressClock.countAnswer()
      self.emailTransferredAt = new Date()
      self.emailTransferredTo = email
    },
    setIsViewable(isViewable: boolean) {
      self.isViewabel = Boolean(isViewable)
    },
    // Resets failures alone: a transfer that is pending or done keeps its status, so opening the
    // transfer screen again doesn't hide it.
    forgetFailedTransfer() {
      if (self.transferTicketStatus === "error") resetStatus(self, "transferTicket")
      if (self.transferTicketByEmailStatus === "error") resetStatus(self, "transferTicketByEmail")
    },
    // Unlike forgetFailedTransfer, this resets the status whatever it is.
    resetTransferTicketByEmailStatus() {
      resetStatus(self, "transferTicketByEmail")
    },
    // Does nothing where the activity isn't loaded or has no booster ad.
    recordBoosterAdImpression(viewTrigger = "scroll") {
      self.activity?.boosterAd?.recordImpression({
        element: "img",
        context: buildContext("tckt", "crsl", "scrn"),
        metadata: { activity_key: self.activityKey, view_trigger: viewTrigger },
      })
    },
  }))
  .actions((self) => {
    const recordTransfer = () =>
      logger._record("transfer_ticket", {
        activity_key: self.activityKey,
        activity_name: self.activityTitle,
        ticket_key: self.key,
        ticket_name: self.name,
        start_date: self.activityStartDate,
      })
    // Made once for each ticket and kept, since the sender has to remember a try whose answer got
    // lost. Made anew on each transfer, it would have nothing to look for.
    const send = createTransferSender(self)

    // The shared course of both transfers. The name picks the status to drive, and setGiven the
    // dates to fill.
    function* giveTo(
      email: string,
      name: "transferTicket" | "transferTicketByEmail",
      request: RequestFunction<{ kind: string }>,
      setGiven: (email: string) => void,
    ): Flow {
      // Set before the request leaves, so it is also there while the transfer is pending and after
      // it has failed.
      self.latestRecipient = email
      let owner = email
      // The result carries a recipient when the ticket turned out to have gone already; otherwise
      // it went to the email asked for. Example: Nils is asked for, but an earlier try reached
      // Otto. Then the owner is Otto, and the ticket is marked as his.
      const outcome = yield* runRequest(self, name, send(email, request), ({ recipient = email }) => {
        owner = recipient
        setGiven(owner)
        recordTransfer()
      })
      // The request went through, but the ticket is with somebody else, which is a failure for the
      // user. This has to come after runRequest to have the last word on the status. After a plain
      // failure the owner is still the email, and nothing changes here.
      if (owner !== email) self[`${name}Status`] = "error"
      // The ticket may have been used or given away elsewhere.
      if (outcome === "error") yield self.rootStore.ticketStore.getTicketsByActivity(self.activityKey)
    }

    return {
      // Tickets beside the one in view get the focus of the screen as well, so those not in view
      // are skipped.
      recordBoosterAdImpressionOnFocus(viewTrigger: string) {
        if (self.isViewabel) self.recordBoosterAdImpression(viewTrigger)
      },
      transferTicket: asyncAction(self, ({ email }: TransferTicketForm) => {
        const request = transferTicket({ ticketKey: self.key, email })
        return giveTo(email, "transferTicket", request, self.setTransferred)
      }),
      transferTicketByEmail: asyncAction(
        self,
        ({ emailConfirmation: _, ...recipient }: TransferTicketByEmailForm) => {
          // The confirmation has been taken out above, so the rest matches what the request
          // expects.
          const request = transferTicketByEmail({ ticketKey: self.key, ...recipient })
          return giveTo(recipient.email, "transferTicketByEmail", request, self.setEmailTransferred)
        },
      ),
    }
  })

export interface Ticket extends Instance<typeof TicketModel> {}
export type TicketWithMemberships = Ticket & { memberships: NonNullable<Ticket["memberships"]> }
export type TicketWithRequestedInfoAnswers = Ticket & {
  requestedInfoAnswers: NonNullable<Ticket["requestedInfoAnswers"]>
}

export const isTicket = modelAsserter(TicketModel)

/**
 * Tells a missing list from an empty one: an empty array passes, null doesn't.
 */
export const isTicketWithMemberships = (value: unknown): value is TicketWithMemberships =>
  isTicket(value) && value.memberships !== null

/**
 * As above, a ticket whose list of answers is empty passes.
 */
export const isTicketWithRequestedInfoAnswers = (value: unknown): value is TicketWithRequestedInfoAnswers =>
  isTicket(value) && value.requestedInfoAnswers !== null
