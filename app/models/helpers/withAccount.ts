import { getRoot, type IStateTreeNode } from "mobx-state-tree"
import type { RootStore } from "../root-store/RootStore"

export const withAccount = (self: IStateTreeNode) => ({
  views: {
    get account(): RootStore["accountService"]["account"] {
      return getRoot<RootStore>(self).accountService.account
    },
  },
})
