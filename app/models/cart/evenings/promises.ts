import { promise } from "../../helpers/play/createStory"
import type { Buyer } from "./createBuyer"
import { areSame, describeItems, isWithin, type Items } from "./Items"
import type { Shop } from "./openShop"

/** Nobody gets more than they ordered while knowing how their earlier orders stood. */
export const checkPurchases = (buyer: Buyer, shop: Shop) => {
  for (const host of buyer.hosts) {
    const bought = shop.boughtBy(buyer.userKey, host)
    const isWanted = buyer.orders.some((order) => order.host === host && isWithin(bought, order.wanted))
    promise(
      isWanted,
      `${buyer.name} has got ${describeItems(bought)} of ${host.name}, and never wanted all that.`,
    )
  }
}

/** What only waits for the buyer's bank, or for the shop, isn't cancelled. */
export const checkCancellations = ({ name, userKey, entrusted }: Buyer, shop: Shop) => {
  promise(!shop.paidInVain(userKey), `A payment that ${name} has approved was cancelled.`)
  promise(![...entrusted].some(shop.isCancelled), `A restart has cancelled a free order of ${name}.`)
}

/** Thanks name what was bought, and nothing else. */
export const checkThanks = (buyer: Buyer, ordered: Items, thanks: Items) =>
  promise(
    areSame(ordered, thanks),
    `${buyer.name} ordered ${describeItems(ordered)}, and was thanked for ${describeItems(thanks)}.`,
  )

/** Everybody knows what they have got, and how their orders went. */
export const checkKnowledge = (buyer: Buyer, shop: Shop) => {
  for (const host of buyer.hosts) {
    const [bought, told] = [shop.boughtBy(buyer.userKey, host), buyer.toldOf(host)]
    promise(
      areSame(bought, told),
      `${buyer.name} has got ${describeItems(bought)} of ${host.name}, but was told of ${describeItems(told)}.`,
    )
  }
  const dropped = [...buyer.charged].filter(shop.hasDropped)
  promise(
    dropped.length <= buyer.warnings,
    `${buyer.name} has paid for nothing, and was never told whom to ask.`,
  )
  for (const { name } of buyer.awaited)
    promise(false, `${buyer.name} was never told how the order of ${name} went.`)
}
