import type { RootStore } from "../../root-store/RootStore"
import { type Items, toItems } from "./Items"

type News = {
  hostKey: string
  outcome: "bought" | "not bought" | "unclear"
  items: Items
  isThanked: boolean
  hear: () => void
}

const outcomes: Record<string, News["outcome"]> = { completed: "bought", unclear: "unclear" }

/** What the app's dialog tells of an order that ended out of its buyer's sight. */
export const readNews = ({ cartStore }: RootStore): News | undefined => {
  const order = cartStore.orderWithNews
  return (
    order && {
      hostKey: order.hostKey,
      outcome: outcomes[order.state] ?? "not bought",
      items: toItems(order.items),
      isThanked: order.isThanked,
      hear: order.hear,
    }
  )
}
