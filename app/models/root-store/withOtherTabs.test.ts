/*
 * Runs the merge of the web build against a mocked store: `load` returns what other tabs have
 * saved, `withOtherTabs` gets this tab's state, and the result is what would be saved next. The
 * first test covers whose version of an order wins, the second saved data that is damaged at some
 * depth.
 */
import { appRun } from "@/platform/appRun/appRun"
import { load } from "@/platform/keyValueStore/keyValueStore"
import { logger } from "@/utils/logger/LoggerIndex"

import { restoreState } from "./restoreState"
import { withOtherTabs } from "./withOtherTabs.web"

// Jest hoists this above the imports, so `withOtherTabs` gets the mocked `load` too, and each test
// decides what it returns.
jest.mock("@/platform/keyValueStore/keyValueStore")

const order = (state: string, runId = "another tab") => ({ state, runId })

test("a tab keeps the orders of others as they have saved them, unless they are over or its own by now", async () => {
  // `a` is unknown here and gets added. `b` is over and goes. `c` carries this run's id but is no
  // longer in its state, so it stays away. `d` is in both, and this tab's own version wins. `e`
  // takes the saved "paying" over the "reserved" that this tab has known since its start.
  const saved = {
    a: order("paying"),
    b: order("over"),
    c: order("reserved", appRun.id),
    d: order("reserved"),
    e: order("paying"),
  }
  jest.mocked(load).mockResolvedValue({ cartStore: { orders: saved } })

  const asOfStart = { b: order("reserved"), e: order("reserved") }
  const own = { d: order("completed", appRun.id), ...asOfStart }
  const state = await withOtherTabs("root", { cartStore: { orders: own }, settingsStore: { language: "sv" } })
  expect(state).toEqual({
    cartStore: {
      orders: { a: order("paying"), d: order("completed", appRun.id), e: order("paying") },
    },
    settingsStore: { language: "sv" },
  })

  // A failed read counts as nothing saved: the state comes back as it was, `b` and `e` included.
  jest.mocked(load).mockRejectedValueOnce(new SyntaxError("Unexpected end of JSON input"))
  expect(await withOtherTabs("root", { cartStore: { orders: own } })).toEqual({ cartStore: { orders: own } })
})

test.each([
  ["the state", 5],
  ["the carts", { cartStore: "damaged" }],
  ["the orders", { cartStore: { orders: [order("paying")] } }],
  ["an order", { cartStore: { orders: { a: null, b: "damaged", c: { state: "paying" } } } }],
])("%s that can't be read is reported once, and gone with the next save", async (_, saved) => {
  const report = jest.spyOn(logger, "error").mockClear().mockReturnValue()
  // Must run before the merge: `c` is a record that is neither over nor this run's, so only its
  // key in `unreadableOrders` can keep it out.
  restoreState(saved)
  jest.mocked(load).mockResolvedValue(saved)
  const own = { cartStore: { orders: {} }, settingsStore: { language: "sv" } }
  expect(await withOtherTabs("root", own)).toEqual(own)
  expect(report).toHaveBeenCalledTimes(1)
})
