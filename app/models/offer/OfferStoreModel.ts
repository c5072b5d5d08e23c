import { types } from "mobx-state-tree"

import { OffersFilterModel } from "./OffersFilterModel"

export const OfferStoreModel = types.model("OfferStore", {
  filter: types.optional(OffersFilterModel, {}),
})
