/*
 * Derives a ticket's one status from its dates, where the first match wins: a refunded ticket
 * stays refunded even if transferred, and a used one becomes expired once its activity has ended.
 */
import { hasPassed } from "../helpers/hasPassed"

export type TicketStatus =
  "emailTransferred" | "refunded" | "transferred" | "expired" | "consumable" | "consumed"

type Times = Record<
  "emailTransferredAt" | "refundedAt" | "transferredAt" | "activityEndDate" | "consumedAt",
  Date | null
>

export const getTicketStatus = (ticket: Times): TicketStatus => {
  if (ticket.emailTransferredAt) return "emailTransferred"
  if (ticket.refundedAt) return "refunded"
  if (ticket.transferredAt) return "transferred"
  // Without an end date a ticket doesn't expire.
  if (ticket.activityEndDate && hasPassed(ticket.activityEndDate.getTime())) return "expired"
  return ticket.consumedAt ? "consumed" : "consumable"
}
