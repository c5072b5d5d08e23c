import { addItems, type Items } from "./Items"
import type { Host } from "./openShop"

/** A student: what they have ordered, and what the app has told them. */
export const createBuyer = (name: string) => {
  const told = new Map<Host, Items>()
  /** Their orders, with all that they wanted to have afterwards. */
  const orders: { host: Host; items: Items; wanted: Items }[] = []
  /** The app has promised to tell how the orders of these went. */
  const awaited = new Set<Host>()
  /** What is free and was ordered needs no more of its buyer, so it goes through without them. */
  const entrusted = new Set<string>()

  const buyer = {
    name,
    userKey: `user-${name.toLowerCase()}`,
    email: `${name.toLowerCase()}@kivo.test`,
    orders,
    awaited,
    entrusted,
    toldOf: (host: Host): Items => told.get(host) ?? {},
    get hosts(): Host[] {
      return [...new Set(orders.map(({ host }) => host))]
    },
    order(host: Host, items: Items) {
      orders.push({ host, items, wanted: addItems(buyer.toldOf(host), items) })
    },
    hear(host: Host, received: Items) {
      awaited.delete(host)
      told.set(host, addItems(buyer.toldOf(host), received))
    },
  }
  return buyer
}

export type Buyer = ReturnType<typeof createBuyer>
