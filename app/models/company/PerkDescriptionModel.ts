import { type Instance, types } from "mobx-state-tree"

import { PerkModel } from "../career-filter/PerkModel"

/** What a company says about a perk that it offers. Only to be read while the catalogue holds the perk. */
export const PerkDescriptionModel = types
  .model("Perk", {
    perk: types.reference(PerkModel),
    description: types.string,
    index: types.integer,
  })
  .views((self) => ({
    get key(): string {
      return self.perk.key
    },
    get name(): string {
      return self.perk.name
    },
    get emoji(): string {
      return self.perk.emoji
    },
    get loggermeta() {
      return { ...self.perk.loggermeta, description_length: self.description.length, index: self.index }
    },
  }))

export interface PerkDescription extends Instance<typeof PerkDescriptionModel> {}
