/** Copies a value, with the nodes in it as their snapshots: a node can't stand in two places of the tree. */
export const plainCopy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value)) as Value
