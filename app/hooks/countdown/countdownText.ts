/*
 * Turns a remaining time in milliseconds into countdown text, and tells how long that text stays
 * valid. The text and the tick period switch at the same two limits, a day and the final seconds,
 * so a change to one function needs the same change in the other.
 */
import dayjs from "dayjs"
import { Time } from "@/utils/Time"

export type CountdownOptions = { minFrequency?: "centiseconds" | "seconds"; removeSpaces?: boolean }

/** The last seconds, which show tenths. */
const FINAL_TIME = 10 * Time.SECOND

export const twoDigitify = (value: number) => String(value).padStart(2, "0")

export const getCountdownString = (timeLeft: number, minFrequency?: CountdownOptions["minFrequency"]) => {
  const hours = Math.floor(timeLeft / Time.HOUR)
  const minutes = Math.floor((timeLeft % Time.HOUR) / Time.MINUTE)
  const seconds = Math.floor((timeLeft % Time.MINUTE) / Time.SECOND)
  const clock = [hours, minutes, seconds].map(twoDigitify).join(" : ")

  // The caller has to pass the frequency: without it there are no tenths, even in the last
  // seconds.
  const hasTenths = minFrequency === "centiseconds" && timeLeft < FINAL_TIME
  // Rounded down like the other parts: 9,750 ms leaves 750 ms past the second, which gives "00 :
  // 00 : 09.7".
  return hasTenths ? `${clock}.${Math.floor((timeLeft % Time.SECOND) / 100)}` : clock
}

/** A date while it is a day or more away, and then the time left. */
export const getCountdownText = (
  target: number,
  timeLeft: number,
  { minFrequency = "centiseconds", removeSpaces = false }: CountdownOptions = {},
) => {
  if (timeLeft >= Time.DAY) return dayjs(target).format("D MMM, YY HH:mm")
  // A passed date reads as zero without tenths, so -1 ms gives "00 : 00 : 00" while exactly 0
  // still gives "00 : 00 : 00.0".
  const clock = timeLeft < 0 ? getCountdownString(0) : getCountdownString(timeLeft, minFrequency)
  return removeSpaces ? clock.replaceAll(" ", "") : clock
}

/** How often the text can change. */
export const getTickPeriod = (
  timeLeft: number | undefined,
  minFrequency: CountdownOptions["minFrequency"] = "centiseconds",
) => {
  if (timeLeft === undefined || timeLeft >= Time.DAY) return Time.MINUTE
  return timeLeft < FINAL_TIME && minFrequency === "centiseconds" ? Time.CENTISECOND : Time.SECOND
}
