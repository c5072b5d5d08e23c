import { types } from "mobx-state-tree"

import { getTickets } from "@/services/api/ticket/getTickets"
import { getTicketsByActivity } from "@/services/api/ticket/getTicketsByActivity"
import { groupElementsByKey } from "@/utils/groupElementsByKey"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction } from "../helpers/asyncAction"
import { checkType } from "../helpers/checkType"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { type Ticket, TicketModel, type TicketSnapshot } from "./TicketModel"
import { toTicketSnapshot } from "./toTicketSnapshot"

/** The user's own tickets. */
export const TicketStoreModel = types
  .model("TicketsStore", {
    /** In the order in which they came. */
    tickets: types.array(TicketModel),
    /** What the transfer screen works on. */
    ticketInTransfer: types.safeReference(TicketModel),
  })
  .volatile(status("getTicketsCurrent"))
  .volatile(status("getTicketsByActivity"))
  .extend(withEnvironment)
  .views((self) => ({
    ticketsByActivityKey(activityKey: string): Ticket[] {
      return self.tickets.filter((ticket) => ticket.activityKey === activityKey)
    },
    get currentTicketsByActivity(): { key: string; data: Ticket[] }[] {
      return groupElementsByKey<Ticket, "activityKey">(self.tickets, "activityKey")
    },
    /** Its transfer has failed after the student had left the form. */
    get ticketWithNews(): Ticket | undefined {
      return self.tickets.find((ticket) => ticket.hasFailedTransfer && ticket !== self.ticketInTransfer)
    },
  }))
  .actions((self) => ({
    setTicketInTransfer(ticket?: Ticket) {
      ticket?.forgetFailedTransfer()
      self.ticketInTransfer = ticket
    },
    /** Merges the tickets into those held. Whatever the reply lacks stays. */
    addTickets(snapshots: TicketSnapshot[]) {
      const held = new Map(self.tickets.map((ticket) => [ticket.key, ticket]))
      for (const received of snapshots) {
        try {
          const snapshot = toTicketSnapshot(received)
          checkType(TicketModel, snapshot)
          if (!held.has(snapshot.key)) {
            self.tickets.push(snapshot)
            held.set(snapshot.key, self.tickets.at(-1)!)
          }
          held.get(snapshot.key)!.setSelf(snapshot)
        } catch (error) {
          logger.error(error)
        }
      }
    },
  }))
  // A load that fails takes nothing away: the tickets have to open the door also where the network is bad.
  .actions((self) => ({
    getTicketsCurrent: asyncAction(self, () =>
      runRequest(self, "getTicketsCurrent", getTickets, ({ tickets }) => self.addTickets(tickets)),
    ),
    getTicketsByActivity: asyncAction(self, (activityKey: string) =>
      runRequest(self, "getTicketsByActivity", getTicketsByActivity(activityKey), ({ tickets }) =>
        self.addTickets(tickets),
      ),
    ),
  }))
