import { hasNodeKey } from "./hasNodeKey"
import type { ZyrNodeDto } from "./zyrNodeMapper"
import { ZYR_NODE_TYPES } from "./zyrNodeTypes"

/** The deepest node of a branch: the one that is no other's parent. */
export const getLeafNode = (branch: readonly (ZyrNodeDto | null)[]): ZyrNodeDto | undefined => {
  const nodes = branch.filter(hasNodeKey)
  const leaves = nodes.filter(({ orgNodeKey }) => nodes.every(({ parentKey }) => parentKey !== orgNodeKey))
  // Where a record fails to name its parent, there are several.
  const deepestFirst = ZYR_NODE_TYPES.flatMap((level) => leaves.filter(({ type }) => type === level))
  return deepestFirst[0] ?? leaves[0]
}
