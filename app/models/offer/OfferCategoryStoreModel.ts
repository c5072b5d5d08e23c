import { types } from "mobx-state-tree"

import { OfferCategoryModel } from "./OfferCategoryModel"

/** The catalogue of offer categories. It arrives with the category fixtures. */
export const OfferCategoryStoreModel = types.model("OfferCategoryStore", {
  offerCategories: types.map(OfferCategoryModel),
})
