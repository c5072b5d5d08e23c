/*
 * Holds one category under its key, the identifier by which an offer refers to it.
 */
import { type Instance, types } from "mobx-state-tree"

export const OfferCategoryModel = types
  .model("OfferCategory", { key: types.identifier, emoji: types.string, name: types.string })
  .views((self) => ({
    get labelWithEmoji() {
      return `${self.emoji} ${self.name}`
    },
  }))

export interface OfferCategory extends Instance<typeof OfferCategoryModel> {}
