import { appRun } from "@/platform/appRun/appRun"
import { load } from "@/platform/keyValueStore/keyValueStore"

import { withOtherTabs } from "./withOtherTabs.web"

jest.mock("@/platform/keyValueStore/keyValueStore")

test("a tab keeps the orders that others have saved, unless they are over or its own", async () => {
  const order = (state: string, runId = "another tab") => ({ state, runId })
  const saved = {
    a: order("paying"),
    b: order("over"),
    c: order("reserved", appRun.id),
    d: order("reserved"),
  }
  jest.mocked(load).mockResolvedValue({ cartStore: { orders: saved } })

  const own = { d: order("completed") }
  const state = await withOtherTabs("root", { cartStore: { orders: own }, settingsStore: { language: "sv" } })
  expect(state).toEqual({
    cartStore: { orders: { a: order("paying"), d: order("completed") } },
    settingsStore: { language: "sv" },
  })

  jest.mocked(load).mockRejectedValue(new SyntaxError("Unexpected end of JSON input"))
  expect(await withOtherTabs("root", { cartStore: { orders: own } })).toEqual({ cartStore: { orders: own } })
})
