import dayjs from "dayjs"
import "dayjs/locale/en-nz"
import "dayjs/locale/sv-fi"
import relativeTime from "dayjs/plugin/relativeTime"
import updateLocale from "dayjs/plugin/updateLocale"

import { getRelativeTimeShortFormatLocale } from "./getRelativeTimeShortFormatLocale"

dayjs.extend(relativeTime)
dayjs.extend(updateLocale)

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
    y: "%dmo",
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
    y: "%dmå",
    yy: "%då",
  },
})
