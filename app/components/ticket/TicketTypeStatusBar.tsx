import { useState } from "react"
import { observer } from "mobx-react-lite"
import { StatusBar, type StatusBarProps } from "@/components/status-bar/StatusBar"
import { useCountdown } from "@/hooks/countdown/useCountdown"
import type { TicketType } from "@/models/ticket/TicketTypeModel"

const contents: Record<TicketType["status"], StatusBarProps> = {
  pending: { variant: "info", tx: "ticket.release-date:label", icon: "rocket-launch" },
  selling: { variant: "success", tx: "ticket.tickets-are-available", icon: "rocket-launch" },
  "sold-out": { variant: "inactive", tx: "ticket.sold-out:label" },
  expired: { variant: "inactive", tx: "ticket.expired:label" },
}

type TicketTypeStatusBarProps = Omit<StatusBarProps, "tx" | "text"> & { ticketType: TicketType }

/** Counts down to a ticket type's release, or tells why it can't be bought. */
export const TicketTypeStatusBar = observer(({ ticketType, ...rest }: TicketTypeStatusBarProps) => {
  const { status, startDate, setSelling } = ticketType
  const [wasPending] = useState(status === "pending")
  const date = useCountdown(startDate, wasPending ? setSelling : null)

  if (status === "selling" && !wasPending) return null
  return <StatusBar borderRadius="xs" {...contents[status]} txOptions={{ date }} {...rest} />
})
