/** The positions among the snap points, and the ends of what is animated between them. */
export const PEEK_INDEX = 0
export const PEAK_INDEX = 1
export const panAnimationInterpolationInput = [PEEK_INDEX, PEAK_INDEX]

export const SHEET_SHADOW_RADIUS = 0
