export const VIEW_ALL = "VIEW_ALL_ZYR_NODES"
export const FIRST_CHILD_COUNT = 3

/** The first few of a node's children, and a marker for those left out. */
export const cutChildren = <Child>(children: readonly Child[], showsAll: boolean) =>
  showsAll || children.length <= FIRST_CHILD_COUNT
    ? children
    : [...children.slice(0, FIRST_CHILD_COUNT), VIEW_ALL as typeof VIEW_ALL]
