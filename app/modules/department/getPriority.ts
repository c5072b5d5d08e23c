import type { Department } from "@/models/ModelsIndex"
import { ZYR_NODE_TYPES } from "@/services/api/zyr-node/zyrNodeTypes"

/** How near a department is to the students of its node: 0 for a section's. */
export const getPriority = ({ zyrNodeType }: Pick<Department, "zyrNodeType">) =>
  ZYR_NODE_TYPES.indexOf(zyrNodeType)
