import type { AvailabilityStatus } from "../ticket/AvailabilityStatusModel"

export type SalesStatus = AvailabilityStatus | "no-tickets"

const BY_PRECEDENCE = ["selling", "pending", "expired", "sold-out"] as const

/** How the sale of an activity stands as a whole: the best that one of its ticket types offers. */
export const getSalesStatus = (ticketTypes: readonly { status: AvailabilityStatus }[] | null): SalesStatus =>
  BY_PRECEDENCE.find((status) => ticketTypes?.some((ticketType) => ticketType.status === status)) ??
  "no-tickets"
