/*
 * Gives a node of the state tree a computed way to the `rootNode` of its root.
 */
import { getRoot, type IStateTreeNode } from "mobx-state-tree"
import type { RootStore } from "../root-store/RootStore"
import type { ZyrNode } from "../zyr-node/ZyrNodeModel"

export const withRootNode = (self: IStateTreeNode) => ({
  views: {
    get rootNode(): ZyrNode {
      return getRoot<RootStore>(self).rootNode
    },
  },
})
