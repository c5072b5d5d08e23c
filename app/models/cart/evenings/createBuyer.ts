import { addItems, type Items, removeItems } from "./Items"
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
  /** The payments that the provider has told the app to have taken, by their secrets. */
  const charged = new Set<string>()

  const buyer = {
    name,
    userKey: `user-${name.toLowerCase()}`,
    email: `${name.toLowerCase()}@kivo.test`,
    orders,
    awaited,
    entrusted,
    charged,
    /** How often they have read whom to ask about a payment. */
    warnings: 0,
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
    /** What they were thanked for may not be theirs. */
    hearWarning(host: Host, thanked: Items) {
      awaited.delete(host)
      buyer.warnings++
      told.set(host, removeItems(buyer.toldOf(host), thanked))
    },
  }
  return buyer
}

export type Buyer = ReturnType<typeof createBuyer>
