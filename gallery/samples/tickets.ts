/*
 * Makes tickets in the states that a ticket can reach, such as consumed, expired, refunded or sent
 * by email. Each begins as a transfer object from createTicket, passes through the app's own
 * ticketMapper, and ends as a node under a small root. That root also answers the tickets'
 * question for their activity.
 */
import { types } from "mobx-state-tree"
import { TicketModel } from "@/models/ticket/TicketModel"
import { injectDummies } from "@/services/api/ticket/injectDummies"
import { type TicketDto, ticketMapper } from "@/services/api/ticket/ticketMapper"
import { sampleImages } from "./images"

const [cover, banner] = sampleImages
/**
 * Taken once on loading: one millisecond ago, and 10,000 seconds ahead, which is about 2 hours and
 * 47 minutes. A gallery left open for longer sees its coming tickets pass.
 */
const [past, future] = [Date.now() - 1, Date.now() + 1e7]

const boosterAd = {
  key: "ad",
  bannerImage: banner,
  company: { key: "bank" },
  record: async () => {},
  recordImpression: () => {},
}

/** As much of a root store as tickets read. */
const TicketsModel = types.model({ tickets: types.array(TicketModel) }).volatile(() => ({
  activityStore: { activityByKey: (key: string) => ({ boosterAd: key === "with-ad" ? boosterAd : null }) },
}))

/**
 * The defaults describe a paid ticket, claimed but not used, for an event still to come. Its key
 * is made from the name, so names must differ. Only the activity key "with-ad" brings an
 * advertisement.
 */
const createTicket = (name: string, fields: Partial<TicketDto> = {}): TicketDto => ({
  ticketKey: `ticket-${name}`,
  activityCoverImage: cover!.imageData,
  activityEndDate: future,
  activityKey: "without-ad",
  activityLocation: { label: "Main hall", description: null, link: null },
  activityStartDate: future,
  activityTitle: "Choir concert",
  consumedAt: null,
  claimedAt: past,
  currency: "SEK",
  description: null,
  emailTransferredAt: null,
  emailTransferredTo: null,
  isTransferable: false,
  name,
  price: 10_000,
  refundedAt: null,
  transferredAt: null,
  ...fields,
})

const tickets = [
  injectDummies(
    createTicket("All that a ticket may hold", {
      activityKey: "with-ad",
      description: "Doors open at six.",
      isTransferable: true,
    }),
  ),
  createTicket("Plain", { price: 0 }),
  createTicket("Consumed", { consumedAt: past }),
  createTicket("Expired", { activityEndDate: past }),
  createTicket("Refunded", { refundedAt: past }),
  createTicket("Sent by email", {
    emailTransferredAt: past,
    emailTransferredTo: "somebody.with.a.long.address@students.example",
    memberships: [],
  }),
]

/**
 * The nodes stay in their root's array, through which they reach activityStore.
 */
export const sampleTickets = TicketsModel.create({ tickets: tickets.map(ticketMapper) }).tickets
