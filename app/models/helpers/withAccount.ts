/*
 * Lets a node anywhere in the tree read the account that the root store's account service holds.
 */
import { getRoot, type IStateTreeNode } from "mobx-state-tree"

import type { Account } from "../account/AccountModel"
import type { RootStore } from "../root-store/RootStore"

export const withAccount = (self: IStateTreeNode) => ({
  views: {
    get account(): Account | undefined {
      return getRoot<RootStore>(self).accountService.account
    },
  },
})
