import { applySnapshot, getType, type IAnyStateTreeNode, type SnapshotIn } from "mobx-state-tree"

import { checkType } from "./checkType"

/** Replaces a node's state, or throws and leaves it alone: the library itself checks only parts, or nothing. */
export const applyCheckedSnapshot = <Node extends IAnyStateTreeNode>(
  node: Node,
  snapshot: SnapshotIn<Node>,
) => {
  checkType(getType(node), snapshot)
  applySnapshot(node, snapshot)
}
