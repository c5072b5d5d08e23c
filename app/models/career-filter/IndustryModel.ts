import { type Instance, types } from "mobx-state-tree"

import { modelAsserter } from "../helpers/modelAsserter"

export const IndustryModel = types
  .model("Industry", { key: types.identifier, name: types.string })
  .views((self) => ({
    get nameInLowercase(): string {
      return self.name.toLowerCase()
    },
  }))

export interface Industry extends Instance<typeof IndustryModel> {}

export const isIndustry = modelAsserter(IndustryModel)
