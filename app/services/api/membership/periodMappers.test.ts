/*
 * Checks the status that both period mappers derive from the clock, which is frozen at 15 June
 * 2025 UTC.
 */
import { membershipPeriodMapper } from "./membershipPeriodMapper"
import { userMembershipPeriodMapper } from "./userMembershipPeriodMapper"

/**
 * Takes months from 1, unlike Date.UTC: day(6, 15) is 15 June.
 */
const day = (month: number, date: number) => Date.UTC(2025, month - 1, date)
const now = day(6, 15)

// The mappers read the current time themselves, so without the fake clock the results would change
// with the day of the run.
beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

// The row with `now` twice pins that both ends are inclusive.
test.each([
  [day(6, 1), day(6, 30), "selling"],
  [day(5, 1), day(6, 1), "expired"],
  [day(7, 1), day(7, 30), "pending"],
  [now, now, "selling"],
  [day(7, 1), day(6, 1), "expired"],
])("a period on sale from %d to %d is %s", (saleStart, saleEnd, status) => {
  const dto = { membershipPeriodKey: "p", alreadyOwned: false, listPrice: 1, name: "Term" }
  const period = membershipPeriodMapper("SEK")({ ...dto, saleStart, saleEnd, validFrom: null, validTo: null })
  expect(period.status).toBe(status)
})

// A membership that ends at this very moment still counts as active.
test.each([
  [day(6, 1), day(12, 31), "active"],
  [day(1, 1), day(6, 14), "expired"],
  [day(6, 16), day(12, 31), "pending"],
  [day(1, 1), now, "active"],
  [day(7, 1), null, "active"],
])("a membership valid from %d to %d is %s", (validFrom, validTo, status) => {
  const dto = { membershipKey: "m", membershipPeriodKey: null, validFrom, validTo }
  expect(userMembershipPeriodMapper(dto).memberStatus).toBe(status)
})
