import { types } from "mobx-state-tree"

import { OfferCategoryModel } from "./OfferCategoryModel"

export const OffersFilterModel = types
  .model("OfferFilter", {
    /** The selected categories. One that leaves the catalogue leaves the selection. */
    offerCategories: types.map(types.safeReference(OfferCategoryModel, { acceptsUndefined: false })),
  })
  .actions((self) => ({
    setCategories(categories: readonly { key: string }[]) {
      categories.forEach(({ key }) => self.offerCategories.set(key, key))
    },
  }))
