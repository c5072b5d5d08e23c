/*
 * Pins the clock and the shop's settings, so that the signed address comes out the same on each
 * run and can be compared as a whole.
 */
import { getKorvexUrl } from "./getKorvexUrl"

const env = __ENV__

beforeEach(() => {
  globalThis.__ENV__ = {
    ...env,
    KORVEX_ROOT_URL: "https://shop.test",
    KORVEX_SECRET_KEYS: { dk: "0123456789abcdef0123456789abcdef" },
  }
})
afterEach(() => {
  globalThis.__ENV__ = env
  jest.useRealTimers()
})

// Berlin is two hours ahead of UTC in summer and one in winter, so 22:00:07 and 23:05:00 both fall
// on the next day, the second even in the next year.
test.each([
  // Midnight in Berlin, in summer and in winter.
  ["2024-06-30T22:00:07Z", "20240701000007", "0e6fc62424b4ad6cefed485c63966c5f"],
  ["2024-12-31T23:05:00Z", "20250101000500", "b55e53d320f88d8581ad1ff64893ac90"],
])("at %s the shop's clock shows %s", (now, timestamp, hash) => {
  jest.useFakeTimers({ now: new Date(now) })
  expect(getKorvexUrl("https://shop.test/tv?a=1&b=å", "dk")).toBe(
    "https://shop.test/dk/multistore/dkb2b/dk_kivo/login/rewardspartner" +
      `?affiliatename=dk_kivo&affiliateid=dk_kivo&clicktimestamp=${timestamp}&hash=${hash}` +
      "&redirectUrl=https://shop.test/tv?a=1&b=å",
  )
})
