import { appRun } from "@/platform/appRun/appRun"
import { load } from "@/platform/keyValueStore/keyValueStore"

import type { Order } from "../cart/OrderModel"
import type { SavedState } from "./saveState"

type Orders = Record<string, Pick<Order, "runId" | "state">>

/** Tabs share their storage. What others have ordered since this one started isn't this one's to forget. */
export const withOtherTabs = async (storageKey: string, state: SavedState): Promise<SavedState> => {
  // What can't be read is replaced.
  const saved = (await load(storageKey).catch(() => null)) as { cartStore?: { orders?: Orders } } | null
  const others = Object.entries(saved?.cartStore?.orders ?? {}).filter(
    ([, { runId, state }]) => runId !== appRun.id && !["prepared", "over"].includes(state),
  )
  const { orders } = state.cartStore as { orders: Orders }
  return { ...state, cartStore: { orders: { ...Object.fromEntries(others), ...orders } } }
}
