import { appRun } from "@/platform/appRun/appRun"
import { load } from "@/platform/keyValueStore/keyValueStore"
import { isRecord } from "@/utils/isRecord"

import { unreadableOrders } from "./restoreState"
import type { SavedState } from "./saveState"

/** What can't be read is replaced. */
const fieldOf = (value: unknown, name: string) => (isRecord(value) ? value[name] : undefined)

const isOver = (order: Record<string, unknown>) => order.state === "prepared" || order.state === "over"

/**
 * Tabs share their storage. What others have ordered since this one started isn't this one's to forget, even if a newer
 * version of the app has written it.
 */
export const withOtherTabs = async (storageKey: string, state: SavedState): Promise<SavedState> => {
  const saved = await load(storageKey).catch(() => null)
  const savedOrders = fieldOf(fieldOf(saved, "cartStore"), "orders")
  const others = Object.entries(isRecord(savedOrders) ? savedOrders : {}).filter(
    ([key, order]) =>
      isRecord(order) && order.runId !== appRun.id && !isOver(order) && !unreadableOrders.has(key),
  )
  const orders = { ...Object.fromEntries(others), ...(state.cartStore?.orders as object) }
  return { ...state, cartStore: { orders } }
}
