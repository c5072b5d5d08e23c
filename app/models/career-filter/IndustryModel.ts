/*
 * Describes one industry, with its name in lowercase for the catalogue's search to compare with.
 */
import { type Instance, types } from "mobx-state-tree"

export const IndustryModel = types
  .model("Industry", { key: types.identifier, name: types.string })
  .views((self) => ({
    get nameInLowercase(): string {
      return self.name.toLowerCase()
    },
  }))

export interface Industry extends Instance<typeof IndustryModel> {}
