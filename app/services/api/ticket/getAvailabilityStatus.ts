/**
 * Tells how a ticket sale stands at the moment of the call.
 */
type AvailabilityStatus = "expired" | "pending" | "selling" | "sold-out"
type Sale = { availableTicketCount: number; startDate: number; endDate: number }

export const getAvailabilityStatus = ({
  availableTicketCount,
  startDate,
  endDate,
}: Sale): AvailabilityStatus => {
  const now = Date.now()
  // Comes before the dates: without tickets a sale is "sold-out" even if it has ended or not yet
  // begun.
  if (availableTicketCount === 0) return "sold-out"
  if (endDate < now) return "expired"
  // At exactly `startDate` or `endDate` the sale is "selling".
  return startDate > now ? "pending" : "selling"
}
