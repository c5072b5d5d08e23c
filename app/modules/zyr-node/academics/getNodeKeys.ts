import type { ZyrNodeChoice } from "./ZyrNodeChoice"

/** Of what the selects hold: nodes, keys, and nothing before the first choice. */
export const getNodeKeys = (nodes: readonly (ZyrNodeChoice | string | undefined)[]) =>
  nodes.map((node) => (typeof node === "object" ? node.key : node))
