import { createContext, useContext } from "react"
import type { Ticket } from "@/models/ModelsIndex"

const TransferTicketContext = createContext<(ticket: Ticket) => void>(() => {})

/** How the screen starts the transfer of a ticket. */
export const TransferTicketProvider = TransferTicketContext.Provider

export const useTransferTicket = (ticket: Ticket) => {
  const transferTicket = useContext(TransferTicketContext)
  return () => transferTicket(ticket)
}
