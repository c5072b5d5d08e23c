/*
 * Reduces nodes to their keys in the same order; strings pass unchanged.
 */
import type { ZyrNode } from "@/models/ModelsIndex"

export const getNodeKeys = (nodes: readonly (ZyrNode | string)[]) =>
  nodes.map((node) => (typeof node === "string" ? node : node.key))
