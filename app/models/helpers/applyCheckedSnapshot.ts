import { applySnapshot, getType, type IAnyStateTreeNode, type SnapshotIn, typecheck } from "mobx-state-tree"

/** Replaces a node's state, or throws and leaves it alone: the library itself checks only parts, or nothing. */
export const applyCheckedSnapshot = <Node extends IAnyStateTreeNode>(
  node: Node,
  snapshot: SnapshotIn<Node>,
) => {
  typecheck(getType(node), snapshot)
  applySnapshot(node, snapshot)
}
