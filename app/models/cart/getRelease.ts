import type { AvailabilityStatus } from "../ticket/AvailabilityStatusModel"

type Availability = { date: Date | null; status: AvailabilityStatus }

export type Release = { date: Date | null; status: "pending" | "selling" }

/** When all of these will be on sale: the latest release to come. */
export const getRelease = (availabilities: readonly Availability[]): Release => {
  const dates = availabilities.flatMap(({ date, status }) => (status === "pending" && date ? [date] : []))
  if (dates.length === 0) return { date: null, status: "selling" }
  return { date: dates.reduce((latest, date) => (date > latest ? date : latest)), status: "pending" }
}
