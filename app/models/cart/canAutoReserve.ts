import { Time } from "@/utils/Time"

/** How long before the release a buyer can ask for an automatic reservation. */
export const AUTO_RESERVE_LEAD = 10 * Time.MINUTE

export const canAutoReserve = (release: Date | null): boolean => {
  const timeLeft = release ? release.getTime() - Date.now() : 0
  return timeLeft > 0 && timeLeft < AUTO_RESERVE_LEAD
}
