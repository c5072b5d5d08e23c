import type { ZyrNode } from "@/models/ModelsIndex"

/** Of what the selects hold: nodes, keys, and nothing before the first choice. */
export const getNodeKeys = (nodes: readonly (ZyrNode | string | undefined)[]) =>
  nodes.map((node) => (typeof node === "object" ? node.key : node))
