import { Time } from "@/utils/Time"

type Answer = { status: string; statusUpdatedAt: Date | number }

/** How far the clocks of the phone and the server may be apart. */
const TOLERANCE = 30 * Time.SECOND

/**
 * Remembers the scans without an answer. When the guest is scanned again, the server calls the ticket used: if that
 * happened during the lost scan, it was this guest's, who may come in.
 */
export const createLostScans = () => {
  const periods = new Map<string, { start: number; end: number }>()
  const idOf = (activityKey: string, ticketKey: string) => JSON.stringify([activityKey, ticketKey])

  return {
    add(activityKey: string, ticketKey: string, sentAt: number) {
      const id = idOf(activityKey, ticketKey)
      periods.set(id, { start: periods.get(id)?.start ?? sentAt, end: Date.now() })
    },
    settle<Scan extends Answer>(activityKey: string, ticketKey: string, scan: Scan): Scan {
      const id = idOf(activityKey, ticketKey)
      const period = periods.get(id)
      periods.delete(id)
      const usedAt = Number(scan.statusUpdatedAt)
      const isOwn =
        period !== undefined &&
        scan.status === "alreadyConsumed" &&
        usedAt > period.start - TOLERANCE &&
        usedAt < period.end + TOLERANCE
      return isOwn ? { ...scan, status: "successfullyConsumed" } : scan
    },
  }
}
