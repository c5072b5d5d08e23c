import type { ZyrNodeDto } from "./zyrNodeMapper"

/** The deepest node of a branch: the one that is no other's parent. */
export const getLeafNode = (branch: readonly ZyrNodeDto[]): ZyrNodeDto | undefined =>
  branch.find(({ orgNodeKey }) => branch.every(({ parentKey }) => parentKey !== orgNodeKey))
