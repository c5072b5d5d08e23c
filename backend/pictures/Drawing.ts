import type { Sampler } from "./blurHash"

/** A picture as SVG content in a box of `width` by `height`, and its colours for the blur hash. */
export type Drawing = { width: number; height: number; content: string; sample: Sampler }
