/*
 * Checks the event file's line lengths, escaping, times and reminder, and that a line break within
 * a text starts no new property.
 */
import { createEventFile } from "./createEventFile"

const event = {
  uid: "1",
  title: "Sittning; röd, vit",
  description: `Ta med:\n${"å".repeat(60)} \\o/`,
  notes: "Sittning",
  startDate: "2026-03-01T17:00:00.000Z",
  endDate: "2026-03-01T23:30:00.000Z",
  location: "Nya Matsalen, Chalmers",
  alarms: [{ relativeOffset: -60 }],
}

test("writes the event so that calendar programs read back every character", () => {
  const file = createEventFile(event)
  const lines = file.split("\r\n")
  // Counts bytes, not characters: the 60 "å" alone take 120 bytes in UTF-8, so the description has
  // to be folded.
  expect(Math.max(...lines.map((line) => Buffer.byteLength(line)))).toBeLessThanOrEqual(75)

  // Removing each line break together with the space after it undoes the folding, so that whole
  // properties can be compared.
  expect(file.replaceAll("\r\n ", "").split("\r\n")).toEqual(
    expect.arrayContaining([
      "DTSTART:20260301T170000Z",
      "DTEND:20260301T233000Z",
      "SUMMARY:Sittning\\; röd\\, vit",
      `DESCRIPTION:Ta med:\\n${"å".repeat(60)} \\\\o/`,
      "LOCATION:Nya Matsalen\\, Chalmers",
      "TRIGGER:-PT60M",
    ]),
  )
})

test("no text adds lines of its own", () => {
  const file = createEventFile({ ...event, location: "Aulan\r\nATTENDEE:mailto:eve@kivo.test" })
  expect(file).not.toMatch(/^ATTENDEE/m)
})
