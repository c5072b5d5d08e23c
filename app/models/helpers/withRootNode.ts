import { getRoot, type IStateTreeNode } from "mobx-state-tree"
import type { RootStore } from "../root-store/RootStore"

export const withRootNode = (self: IStateTreeNode) => ({
  views: {
    get rootNode(): RootStore["rootNode"] {
      return getRoot<RootStore>(self).rootNode
    },
  },
})
