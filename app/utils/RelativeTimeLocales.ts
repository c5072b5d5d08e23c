import dayjs from "dayjs"
import enNz from "dayjs/locale/en-nz"
import svFi from "dayjs/locale/sv-fi"
import relativeTime from "dayjs/plugin/relativeTime"
import updateLocale from "dayjs/plugin/updateLocale"

import { getRelativeTimeShortFormatLocale } from "./getRelativeTimeShortFormatLocale"

dayjs.extend(relativeTime)
dayjs.extend(updateLocale)
// Optimised builds drop what is imported for its effects alone.
dayjs.locale(enNz, undefined, true)
dayjs.locale(svFi, undefined, true)

/** Up to a year and a half reads in months, and so does what the date library rounds to "one year" there. */
const months = (suffix: string) => (count: number) => `${count === 1 ? 12 : count}${suffix}`

const shared = { s: "<1m", m: "1m", mm: "%dm", d: "1d", dd: "%dd" }

dayjs.updateLocale(getRelativeTimeShortFormatLocale("en"), {
  relativeTime: {
    ...shared,
    future: "in %s",
    past: "%s ago",
    h: "1h",
    hh: "%dh",
    M: "1mo",
    MM: "%dmo",
    y: months("mo"),
    yy: "%dy",
  },
})

dayjs.updateLocale(getRelativeTimeShortFormatLocale("sv"), {
  relativeTime: {
    ...shared,
    future: "om %s",
    past: "för %s sedan",
    h: "1t",
    hh: "%dt",
    M: "1må",
    MM: "%dmå",
    y: months("må"),
    yy: "%då",
  },
})
