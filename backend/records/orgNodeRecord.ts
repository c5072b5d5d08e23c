/*
 * Adds counts to organisation nodes and lists the records along a node's branch. Nodes come from
 * fixed data, departments from the state.
 */
import type { ZyrNodeDto } from "../../app/services/api/zyr-node/zyrNodeMapper"
import type { State } from "../createState"
import type { OrgNode } from "../data/orgNodes"
import { branchOf, childrenOf } from "../data/orgNodes"

export const orgNodeRecord = (state: State, node: OrgNode) => {
  // The first child's type stands for them all, and a node without children gives null. Only
  // departments attached directly to this node are counted, not those further down.
  const children = childrenOf(node.orgNodeKey)
  return {
    ...node,
    attachedDepartmentCount: state.departments.filter(({ orgNode }) => orgNode.orgNodeKey === node.orgNodeKey)
      .length,
    orgNodeChildCount: children.length,
    orgNodeChildType: children[0]?.type ?? null,
  } satisfies ZyrNodeDto
}

export const orgNodeBranch = (state: State, orgNodeKey: string) =>
  branchOf(orgNodeKey).map((node) => orgNodeRecord(state, node))
