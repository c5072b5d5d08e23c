import { load } from "@/platform/keyValueStore/keyValueStore"

import { ROOT_STATE_STORAGE_KEY } from "../root-store/ROOT_STATE_STORAGE_KEY"

type Saved = { cartStore?: { orders?: Record<string, { state?: unknown } | null> } } | null

/** Whether the browser tab that has placed an order has settled it, and its buyer has heard of it there. */
export const isSavedAsOver = async (orderKey: string): Promise<boolean> => {
  const saved = (await load(ROOT_STATE_STORAGE_KEY).catch(() => null)) as Saved
  return saved?.cartStore?.orders?.[orderKey]?.state === "over"
}
