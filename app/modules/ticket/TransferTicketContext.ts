import { createContext, useContext } from "react"
import type { Ticket } from "@/models/ModelsIndex"

const TransferTicketContext = createContext<((ticket: Ticket) => void) | undefined>(undefined)

/** How the screen starts the transfer of a ticket, where it can. */
export const TransferTicketProvider = TransferTicketContext.Provider

export const useTransferTicket = (ticket: Ticket) => {
  const transferTicket = useContext(TransferTicketContext)
  return transferTicket && (() => transferTicket(ticket))
}
