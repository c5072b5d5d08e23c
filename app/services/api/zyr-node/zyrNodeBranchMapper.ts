import { getLeafNode } from "./getLeafNode"
import { hasNodeKey } from "./hasNodeKey"
import { readableZyrNodeMapper, type ZyrNodeDto } from "./zyrNodeMapper"

export type ZyrNodeBranch = ReturnType<typeof readableZyrNodeMapper> & { children?: ZyrNodeBranch[] }

/**
 * Nests an unordered list of a node and its ancestors: gives the top-most, which leads down to the leaf. A damaged
 * entry costs neither those below it nor those above.
 */
export const zyrNodeBranchMapper = (
  branch: readonly (ZyrNodeDto | null)[],
  leafKey: string,
): ZyrNodeBranch => {
  const readable = branch.filter(hasNodeKey)
  const remaining = new Map(readable.map((node) => [node.orgNodeKey, node]))
  let lostCount = branch.length - readable.length

  const take = (key: string): ZyrNodeDto | undefined => {
    const node = remaining.get(key)
    // Taken only once, so that records that name each other as parents still end.
    if (node) remaining.delete(key)
    if (node || lostCount === 0) return node
    // Its entry is among those without a key, but the one below it has named it.
    lostCount--
    return { orgNodeKey: key } as ZyrNodeDto
  }
  const takeParent = ({ parentKey, type }: ZyrNodeDto) => {
    if (parentKey && typeof parentKey === "string") return take(parentKey)
    const next = type === "country" ? undefined : getLeafNode([...remaining.values()])
    return next && take(next.orgNodeKey)
  }

  const leaf = take(leafKey)
  if (!leaf) throw new Error("Could not map zyr node branch")

  let top: ZyrNodeBranch = readableZyrNodeMapper(leaf)
  for (let node = takeParent(leaf); node; node = takeParent(node)) {
    top = { ...readableZyrNodeMapper(node), children: [top] }
  }
  return top
}
