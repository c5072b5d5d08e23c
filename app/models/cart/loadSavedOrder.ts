import { load } from "@/platform/keyValueStore/keyValueStore"
import { isRecord } from "@/utils/isRecord"

import { ROOT_STATE_STORAGE_KEY } from "../root-store/ROOT_STATE_STORAGE_KEY"

type Saved = { cartStore?: { orders?: unknown } } | null

/**
 * How the run of the app that has placed an order has left it: since this one began, it may have gone on. What isn't
 * saved any more is over.
 */
export const loadSavedOrder = async (orderKey: string): Promise<unknown> => {
  const saved = (await load(ROOT_STATE_STORAGE_KEY).catch(() => null)) as Saved
  const orders = saved?.cartStore?.orders
  if (!isRecord(orders)) return undefined
  const order = orders[orderKey]
  return order === undefined || (isRecord(order) && order.state === "over") ? "over" : order
}
