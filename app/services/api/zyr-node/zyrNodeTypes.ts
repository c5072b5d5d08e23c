/** From the leaves of the organisation tree up to its root. */
export const ZYR_NODE_TYPES = ["section", "union", "school", "country", "root"] as const

export type ZyrNodeType = (typeof ZYR_NODE_TYPES)[number]
