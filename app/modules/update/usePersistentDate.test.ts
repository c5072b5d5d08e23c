/*
 * Stores a date, reports another to the hook and expects the later one, both from the hook and in
 * the store. Text that is no date counts as nothing stored.
 */
import { renderHook, waitFor } from "@testing-library/react-native"

import { load, save } from "@/platform/keyValueStore/keyValueStore"

import { usePersistentDate } from "./usePersistentDate"

const KEY = "@lastUpdateCheckDate"
const MONDAY = "2026-03-02T10:00:00.000Z"
const TUESDAY = "2026-03-03T10:00:00.000Z"

test.each([
  { stored: null, reported: MONDAY, expected: MONDAY },
  { stored: MONDAY, reported: undefined, expected: MONDAY },
  { stored: MONDAY, reported: TUESDAY, expected: TUESDAY },
  { stored: TUESDAY, reported: MONDAY, expected: TUESDAY },
  { stored: "not a date", reported: MONDAY, expected: MONDAY },
])("stored $stored and reported $reported give $expected", async ({ stored, reported, expected }) => {
  await save(KEY, stored)
  const reportedDate = reported ? new Date(reported) : undefined

  const { result } = renderHook(() => usePersistentDate(reportedDate))

  await waitFor(() => expect(result.current?.toISOString()).toBe(expected))
  // Needs no wait of its own, because the hook changes its date only after the save has settled.
  expect(await load(KEY)).toBe(expected)
})
