import type { IStateTreeNode, SnapshotIn } from "mobx-state-tree"

/** Adds `setProp`, one action that sets any property of the node. */
export const withSetPropAction = <Node extends IStateTreeNode>(self: Node) => ({
  actions: {
    setProp<Name extends keyof SnapshotIn<Node> & keyof Node>(
      name: Name,
      value: SnapshotIn<Node>[Name] | Node[Name],
    ) {
      self[name] = value as Node[Name]
    },
  },
})
