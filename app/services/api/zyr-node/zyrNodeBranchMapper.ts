import { type ZyrNodeDto, zyrNodeMapper } from "./zyrNodeMapper"

export type ZyrNodeBranch = ReturnType<ReturnType<typeof zyrNodeMapper>> & { children?: ZyrNodeBranch[] }

/** Nests an unordered list of a node and its ancestors: gives the top-most, which leads down to the leaf. */
export const zyrNodeBranchMapper = (branch: readonly ZyrNodeDto[], leafKey: string): ZyrNodeBranch => {
  const remaining = new Map(branch.map((node) => [node.orgNodeKey, node]))
  const take = (key: string | null | undefined) => {
    const node = key ? remaining.get(key) : undefined
    // Taken only once, so that records that name each other as parents still end.
    if (node) remaining.delete(node.orgNodeKey)
    return node
  }

  const leaf = take(leafKey)
  if (!leaf) throw new Error("Could not map zyr node branch")

  const mapNode = zyrNodeMapper()
  let top: ZyrNodeBranch = mapNode(leaf)
  for (let node = take(leaf.parentKey); node; node = take(node.parentKey)) {
    top = { ...mapNode(node), children: [top] }
  }
  return top
}
