import type { ZyrNodeDto } from "./zyrNodeMapper"

/** An entry of a branch without a key tells of no node. */
export const hasNodeKey = (node: ZyrNodeDto | null): node is ZyrNodeDto =>
  typeof node?.orgNodeKey === "string" && node.orgNodeKey !== ""
