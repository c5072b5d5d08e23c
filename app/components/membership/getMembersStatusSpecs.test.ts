/*
 * Checks the validity texts and states of a membership card against a frozen clock. The dates are
 * offsets from that clock, so the expected days and the border between Active and ExpiresSoon stay
 * the same whenever the tests run.
 */
import { Time } from "@/utils/Time"

import { getMembersStatusSpecs } from "./getMembersStatusSpecs"

/**
 * Noon in local time leaves room on both sides, so an hour's clock change can't move a formatted
 * date to another day.
 */
const now = new Date(2025, 0, 1, 12).getTime()
const inDays = (days: number) => new Date(now + days * Time.DAY)

// The tested function calls Date.now() itself, so the clock has to be faked before each case.
beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

// Forty days ahead is more than Time.MONTH away and twenty is less, which gives the two active
// states.
test.each([
  ["active", inDays(40), { text: "2025-02-10", state: "Active" }],
  ["active", inDays(20), { text: "2025-01-21", state: "ExpiresSoon" }],
  ["active", null, { tx: "membership-detail.membership-history-section.status.active", state: "Active" }],
  ["pending", inDays(1), { labelTx: "membership-card.active-from", text: "2025-01-02", state: "Pending" }],
  ["expired", inDays(-9), { tx: "membership-card.status.expired", state: "Expired" }],
] as const)("%s until %s", (status, timestamp, specs) =>
  expect(getMembersStatusSpecs({ isLifetime: false, status, timestamp })).toMatchObject(specs),
)

test("active for life", () =>
  expect(getMembersStatusSpecs({ isLifetime: true, status: "active", timestamp: null })).toMatchObject({
    tx: "membership-card.status.lifetime",
  }))
