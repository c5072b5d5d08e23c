import { types } from "mobx-state-tree"

/** What a company offers its employees. */
export const PerkModel = types.model("Perk", {
  key: types.identifier,
  category: types.string,
  emoji: types.string,
  name: types.string,
})
