/**
 * Named stacking layers; `worm` goes beneath siblings that have no z-index.
 */
export const zIndices = { worm: -1, sunflower: 10, tree: 100, eagle: 1000, saturn: 10000 }
