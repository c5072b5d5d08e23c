import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { type Perk, PerkModel } from "./PerkModel"

/** The catalogue of perks. It arrives with the category fixtures. */
export const PerkStoreModel = types.model("PerkStore", { perks: types.map(PerkModel) }).views((self) => ({
  get perkList(): Perk[] {
    return [...self.perks.values()].sort((one, other) => one.name.localeCompare(other.name))
  },
  get perkKeys(): string[] {
    return [...self.perks.keys()]
  },
  get perkCount(): number {
    return self.perks.size
  },
  get hasPerks(): boolean {
    return self.perks.size > 0
  },
  /** In the order of the keys, without those that the catalogue lacks. */
  perksByKeys(keys: readonly string[]): Perk[] {
    return keys.map((key) => self.perks.get(key)).filter(isNotNull)
  },
}))
