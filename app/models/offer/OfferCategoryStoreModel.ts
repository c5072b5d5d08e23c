/*
 * Keeps the categories in a map by key and gives them out as lists, either all of them sorted by
 * name or a selection in the order the caller asks for.
 */
import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { type OfferCategory, OfferCategoryModel } from "./OfferCategoryModel"

/** The catalogue of offer categories. It arrives with the category fixtures. */
export const OfferCategoryStoreModel = types
  .model("OfferCategoryStore", { offerCategories: types.map(OfferCategoryModel) })
  .views((self) => ({
    get offerCategoryList(): OfferCategory[] {
      // The spread makes a new array, so sorting leaves the map's own order alone.
      return [...self.offerCategories.values()].sort((a, b) => a.name.localeCompare(b.name))
    },
    get offerCategoryKeys(): string[] {
      return [...self.offerCategories.keys()].map(String)
    },
    get offerCategoryCount(): number {
      return self.offerCategories.size
    },
    get hasOfferCategories(): boolean {
      return self.offerCategories.size > 0
    },
    /** In the order of the keys. */
    offerCategoriesByKeys(keys: readonly string[]): OfferCategory[] {
      // Keys without a category drop out, and a key given twice yields its category twice.
      return keys.map((key) => self.offerCategories.get(key)).filter(isNotNull)
    },
  }))
