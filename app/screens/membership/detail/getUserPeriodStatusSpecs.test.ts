/*
 * Checks the variant chosen for each member status, with the clock frozen at NOW so that the
 * one-month limit can be tested to the millisecond.
 */
import { Time } from "@/utils/Time"
import { getUserPeriodStatusSpecs } from "./getUserPeriodStatusSpecs"

const NOW = Date.UTC(2026, 8, 1)
beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

// Exactly Time.MONTH left still counts as a success.
test.each([
  ["active", Time.MONTH, "success"],
  ["active", Time.MONTH - 1, "warning"],
  ["active", null, "success"],
  ["expired", -Time.DAY, "alert"],
  ["pending", Time.DAY, "information"],
] as const)("a period that is %s and ends in %p ms is a %s", (memberStatus, timeLeft, variant) => {
  const validTo = timeLeft === null ? null : new Date(NOW + timeLeft)
  expect(getUserPeriodStatusSpecs({ memberStatus, validTo }).variant).toBe(variant)
})
