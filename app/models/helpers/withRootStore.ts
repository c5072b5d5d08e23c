/*
 * Lets a node of the state tree reach the store at its root.
 */
import { getRoot, type IStateTreeNode } from "mobx-state-tree"
import type { RootStore } from "../root-store/RootStore"

export const withRootStore = (self: IStateTreeNode) => ({
  views: {
    get rootStore(): RootStore {
      return getRoot<RootStore>(self)
    },
  },
})
