import type { RootStore } from "../../root-store/RootStore"
import { type Items, toItems } from "./Items"

type News = { hostKey: string; isBought: boolean; items: Items; hear: () => void }

/** What the app's dialog tells of an order that ended out of its buyer's sight. */
export const readNews = ({ cartStore }: RootStore): News | undefined => {
  const cart = cartStore.cartWithNews
  return (
    cart && {
      hostKey: cart.meta.hostKey,
      isBought: cart.leftPaymentOutcome === "done",
      items: toItems(cart.cartSummary),
      hear: cart.forgetLeftPaymentOutcome,
    }
  )
}
