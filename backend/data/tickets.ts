/*
 * Describes a ticket and builds the sample tickets the backend starts out with. Each entry in
 * createTickets gives just what sets it apart, and newTicket fills in the rest, so a new field of
 * Ticket needs its default there. All times are milliseconds counted back from the moment of the
 * call, which keeps the samples equally old whenever they are made.
 */
import { randomUUID } from "node:crypto"

import { UNION_MEMBERSHIP } from "./membershipTypes"
import type { TicketOption, TicketQuestion } from "./ticketTypes"

/** The question as it was asked, with the answer. */
export type TicketAnswer =
  | (Extract<TicketQuestion, { type: "FREE_TEXT" }> & { answer: string })
  | (Extract<TicketQuestion, { type: "CHECKBOX" }> & { isChecked: boolean })
  | (Extract<TicketQuestion, { type: "MULTI_CHOICE" }> & { selectedOption: TicketOption })

export type Ticket = {
  /** Also the text of its QR code. */
  ticketKey: string
  ticketTypeKey: string
  activityKey: string
  /**
   * Either an account, by its key, or a person described in place; testing for userKey tells the
   * two apart.
   */
  holder: { userKey: string } | { name: string; email: string; foodPreferences: string | null }
  /** What one such ticket cost after the discount, without the extras of the answers. */
  price: number
  /** The membership that lowered the price. */
  discountMembershipTypeKey: string | null
  answers: TicketAnswer[]
  claimedAt: number
  consumedAt: number | null
  refundedAt: number | null
  transferredAt: number | null
  /**
   * Being set does not mean that the ticket has changed hands: the sample with a transfer keeps
   * its holder and a null transferredAt.
   */
  emailTransfer: { emailTicketTransferKey: string; email: string; sentAt: number } | null
}

const HOUR = 3600 * 1000

/**
 * The given fields are spread last, so they win over the defaults. A key passed as undefined would
 * win too and leave the field without its default. Each call makes its own answers array.
 */
export const newTicket = (
  ticket: Pick<Ticket, "ticketTypeKey" | "activityKey" | "holder"> & Partial<Ticket>,
): Ticket => ({
  ticketKey: randomUUID(),
  price: 0,
  discountMembershipTypeKey: null,
  answers: [],
  claimedAt: Date.now(),
  consumedAt: null,
  refundedAt: null,
  transferredAt: null,
  emailTransfer: null,
  ...ticket,
})

const ada = { userKey: "user-ada" }

/**
 * The claim time in the final map comes before the spread, so it counts only for entries without
 * their own: the club tickets were claimed 30 hours ago, the used picnic ticket 190. Ada's tickets
 * share one holder object, so changing it in place would change them all.
 */
export const createTickets = (): Ticket[] =>
  [
    {
      ticketKey: "ticket-ada-club-1",
      ticketTypeKey: "club-night-entrance",
      activityKey: "club-night",
      holder: ada,
      price: 8000,
      discountMembershipTypeKey: UNION_MEMBERSHIP,
    },
    {
      ticketKey: "ticket-ada-club-2",
      ticketTypeKey: "club-night-entrance",
      activityKey: "club-night",
      holder: ada,
      price: 12000,
    },
    {
      ticketKey: "ticket-ada-choir",
      ticketTypeKey: "choir-seat",
      activityKey: "choir-concert",
      holder: ada,
      price: 8000,
    },
    {
      ticketKey: "ticket-ada-stage",
      ticketTypeKey: "open-stage-table",
      activityKey: "open-stage",
      holder: ada,
      consumedAt: Date.now() - HOUR,
    },
    {
      ticketKey: "ticket-ada-picnic",
      ticketTypeKey: "picnic-blanket",
      activityKey: "welcome-picnic",
      holder: ada,
      claimedAt: Date.now() - 190 * HOUR,
      consumedAt: Date.now() - 144 * HOUR,
    },
    {
      ticketKey: "ticket-otto-picnic",
      ticketTypeKey: "picnic-blanket",
      activityKey: "welcome-picnic",
      holder: { userKey: "user-otto" },
      emailTransfer: {
        emailTicketTransferKey: "transfer-to-tove",
        email: "tove@kivo.test",
        sentAt: Date.now() - 150 * HOUR,
      },
    },
    {
      ticketKey: "ticket-otto-club",
      ticketTypeKey: "club-night-entrance",
      activityKey: "club-night",
      holder: { userKey: "user-otto" },
      price: 12000,
    },
  ].map((ticket) => newTicket({ claimedAt: Date.now() - 30 * HOUR, ...ticket }))
