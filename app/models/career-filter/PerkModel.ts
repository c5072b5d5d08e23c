/*
 * Describes one perk by its key, and derives from its fields a label led by the emoji and a flat
 * object with `perk_` names.
 */
import { type Instance, types } from "mobx-state-tree"

/** What a company offers its employees. */
export const PerkModel = types
  .model("Perk", {
    key: types.identifier,
    category: types.string,
    emoji: types.string,
    name: types.string,
  })
  .views((self) => ({
    get labelWithEmoji(): string {
      return `${self.emoji} ${self.name}`
    },
    get loggermeta() {
      return { perk_key: self.key, perk_category: self.category, perk_name: self.name }
    },
  }))

export interface Perk extends Instance<typeof PerkModel> {}
