import type { ZyrNodeType } from "./ZyrNodeTypeModel"

const typesBelow = {
  root: "country",
  country: "school",
  school: "union",
  union: "section",
  section: "section",
} as const

/** What a node's children usually are. */
export const getTypeBelow = (type: ZyrNodeType): ZyrNodeType => typesBelow[type]
