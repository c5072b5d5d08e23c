import { types } from "mobx-state-tree"

import { PerkModel } from "./PerkModel"

/** The catalogue of perks. It arrives with the category fixtures. */
export const PerkStoreModel = types.model("PerkStore", { perks: types.map(PerkModel) })
