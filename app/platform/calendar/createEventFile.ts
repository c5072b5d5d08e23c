/*
 * Builds the text of an iCalendar file for one event and its reminders. Texts are escaped first,
 * and each finished line is then folded and ended with CRLF, so the line limit also covers the
 * backslashes that escaping adds.
 */
import type { EventDetails } from "./contract"

const MAX_LINE_BYTES = 75

/**
 * Drops dashes, colons and milliseconds: `2026-03-01T17:00:00.000Z` becomes `20260301T170000Z`.
 */
const toUtc = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, "")

/**
 * Existing backslashes must be doubled before line breaks turn into `\n`, or the new ones would be
 * doubled too. The last step drops control characters but keeps tabs.
 */
const escape = (text: string) =>
  text
    .replace(/[\\;,]/g, "\\$&")
    .replace(/\r\n|\r|\n/g, "\\n")
    .replace(/[\u0000-\u0008\u000b-\u001f\u007f]/g, "")

/** A longer line goes on in the next one, after a space. */
const fold = (line: string) => {
  const encoder = new TextEncoder()
  const lines = [""]
  let length = 0
  // Goes by code points, so a character of several bytes is never split between two lines.
  for (const character of line) {
    const size = encoder.encode(character).length
    if (length + size > MAX_LINE_BYTES) {
      lines.push(" ")
      // The leading space already takes one of the 75 bytes.
      length = 1
    }
    lines[lines.length - 1] += character
    length += size
  }
  return lines.join("\r\n")
}

type Event = Omit<EventDetails, "calendarId"> & { title: string; uid: string }

/** The event as an iCalendar file, which calendar programs take in. */
export const createEventFile = ({ title, uid, ...event }: Event) => {
  // The sign stands before `PT`: an offset of -60 gives `-PT60M`, and 15 gives `PT15M`.
  const reminders = event.alarms.flatMap(({ relativeOffset }) => [
    "BEGIN:VALARM",
    "ACTION:DISPLAY",
    `DESCRIPTION:${escape(title)}`,
    `TRIGGER:${relativeOffset < 0 ? "-" : ""}PT${Math.abs(relativeOffset)}M`,
    "END:VALARM",
  ])
  const lines = [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "PRODID:-//Kivo//Kivo//EN",
    "BEGIN:VEVENT",
    `UID:${uid}`,
    `DTSTAMP:${toUtc(new Date())}`,
    `DTSTART:${toUtc(new Date(event.startDate))}`,
    `DTEND:${toUtc(new Date(event.endDate))}`,
    `SUMMARY:${escape(title)}`,
    `DESCRIPTION:${escape(event.description || event.notes)}`,
    ...(event.location ? [`LOCATION:${escape(event.location)}`] : []),
    ...reminders,
    "END:VEVENT",
    "END:VCALENDAR",
  ]
  return lines.map((line) => `${fold(line)}\r\n`).join("")
}
