import type { RootStore } from "../../root-store/RootStore"
import { type Items, toItems } from "./Items"

type News = { hostKey: string; isBought: boolean; items: Items; hear: () => void }

/** What the app's dialog tells of an order that ended out of its buyer's sight. */
export const readNews = ({ cartStore }: RootStore): News | undefined => {
  const order = cartStore.orderWithNews
  return (
    order && {
      hostKey: order.hostKey,
      isBought: order.state === "completed",
      items: toItems(order.items),
      hear: order.hear,
    }
  )
}
