export const FULL_TURN = 2 * Math.PI

/** The card's new angle. It stops for good once it has gone all the way round, whichever way that was. */
export const turnFunFact = (angle: number, startAngle: number, rotation: number) => {
  "worklet"
  if (Math.abs(angle) === FULL_TURN) return angle
  return Math.min(Math.max(startAngle + rotation, -FULL_TURN), FULL_TURN)
}
