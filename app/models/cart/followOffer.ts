import { compareStructural, reaction } from "mobx"
import { addDisposer, type IStateTreeNode } from "mobx-state-tree"

import type { EntryCategoryOffer } from "./cartEntryCategoryFactory"

type Offers = Record<string, EntryCategoryOffer>
type FollowingCart = IStateTreeNode & { isBuying: boolean; followOffer(offers: Offers): void }

/** Has an open cart follow what its organiser changes. A running purchase is let be. */
export const followOffer = (cart: FollowingCart, getOffers: () => Offers) =>
  addDisposer(
    cart,
    reaction(
      () => (cart.isBuying ? undefined : getOffers()),
      (offers) => offers && cart.followOffer(offers),
      { equals: compareStructural },
    ),
  )
