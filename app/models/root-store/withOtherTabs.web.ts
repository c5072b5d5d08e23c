import { appRun } from "@/platform/appRun/appRun"
import { load } from "@/platform/keyValueStore/keyValueStore"
import { isRecord } from "@/utils/isRecord"

import { unreadableOrders } from "./restoreState"
import type { SavedState } from "./saveState"

/** What can't be read is replaced. */
const fieldOf = (value: unknown, name: string) => (isRecord(value) ? value[name] : undefined)

type Order = Record<string, unknown>

const isOver = (order: Order) => order.state === "prepared" || order.state === "over"
const isOwn = (order: Order) => order.runId === appRun.id

/**
 * Tabs share their storage. What others have ordered isn't this one's to forget, nor to put back to how it was when this
 * one started, even if a newer version of the app has written it.
 */
export const withOtherTabs = async (storageKey: string, state: SavedState): Promise<SavedState> => {
  const saved = await load(storageKey).catch(() => null)
  const savedOrders = fieldOf(fieldOf(saved, "cartStore"), "orders")
  if (!isRecord(savedOrders)) return state

  const others = Object.entries(savedOrders).filter(
    ([key, order]) => isRecord(order) && !isOwn(order) && !isOver(order) && !unreadableOrders.has(key),
  )
  const known = Object.entries(state.cartStore?.orders as Record<string, Order>)
  const own = known.filter(([, order]) => isOwn(order))
  return { ...state, cartStore: { orders: Object.fromEntries([...others, ...own]) } }
}
