/*
 * Maps a ticket type's status to the wording and look of its bar, and passes setSelling on as the
 * handler for the start of the sale.
 */
import { observer } from "mobx-react-lite"
import { SaleStatusBar } from "@/components/status-bar/SaleStatusBar"
import type { StatusBarProps } from "@/components/status-bar/StatusBar"
import type { TicketType } from "@/models/ticket/TicketTypeModel"

/**
 * The record is keyed by the status type, so a new status won't compile until it has an entry
 * here.
 */
const contents: Record<TicketType["status"], StatusBarProps> = {
  pending: { variant: "info", tx: "ticket.release-date:label", icon: "rocket-launch" },
  selling: { variant: "success", tx: "ticket.tickets-are-available", icon: "rocket-launch" },
  "sold-out": { variant: "inactive", tx: "ticket.sold-out:label" },
  expired: { variant: "inactive", tx: "ticket.expired:label" },
}

/** Counts down to a ticket type's release, or tells why it can't be bought. */
export const TicketTypeStatusBar = observer(({ ticketType }: { ticketType: TicketType }) => {
  const { status, startDate, setSelling } = ticketType
  return <SaleStatusBar status={status} saleStart={startDate} onStart={setSelling} contents={contents} />
})
