import { createContext, useContext } from "react"
import type { Ticket } from "@/models/ModelsIndex"

type TicketItemValue = {
  ticket: Ticket
  /** Its place among the tickets of the screen, from 1. */
  ticketNumber: number
}

const TicketItemContext = createContext<TicketItemValue>({ ticket: {} as Ticket, ticketNumber: 0 })

/** The ticket that the sections within belong to. */
export const TicketItemProvider = TicketItemContext.Provider
export const useTicketItemContext = () => useContext(TicketItemContext)
