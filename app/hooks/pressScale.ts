const DEFAULT_SCALE = 0.95

export type PressScaleOptions = { scale?: number; scaleX?: number; scaleY?: number }

/** The size of a pressed element, as a share of its size at rest. */
export const pressScale = ({ scale, scaleX, scaleY }: PressScaleOptions) => ({
  scaleX: scaleX || scale || DEFAULT_SCALE,
  scaleY: scaleY || scale || DEFAULT_SCALE,
})
