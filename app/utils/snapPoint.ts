/** How far a released movement carries on, as a share of its speed per second. */
const INERTIA = 0.2

/** The point nearest to where a movement would carry on to. */
export const snapPoint = (position: number, velocity: number, points: readonly number[]) => {
  "worklet"
  const end = position + INERTIA * velocity
  return points.reduce((nearest, point) =>
    Math.abs(point - end) < Math.abs(nearest - end) ? point : nearest,
  )
}
