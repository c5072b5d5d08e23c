/*
 * Picks a node's icon: a library for schools, otherwise an office.
 */
import type { ZyrNode } from "@/models/ModelsIndex"

export const getZyrNodeIcon = ({ type }: Pick<ZyrNode, "type">) =>
  type === "school" ? "building-library" : "building-office"
