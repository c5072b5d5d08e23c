/*
 * Draws a lifebuoy as four circle outlines laid over each other, the rope first and the bands
 * last, since later shapes cover earlier ones.
 */
import Svg, { Circle } from "react-native-svg"

export const BUOY_SIZE = 40

const RADIUS = 13
/**
 * A quarter of the circumference, about 20.4. Dashes and gaps of half that, about 10.2, make four
 * even bands.
 */
const QUARTER = (Math.PI * RADIUS) / 2
const looks = {
  colored: { rope: "#B45309", ring: "#FFFFFF", bands: "#E2382D", edge: "#8F1D16" },
  grey: { rope: "#8A8A8A", ring: "#F2F2F2", bands: "#B9B9B9", edge: "#777777" },
}

/** A lifebuoy, grey until its step has been reached. */
export const Buoy = ({ isReached }: { isReached: boolean }) => {
  const { rope, ring, bands, edge } = looks[isReached ? "colored" : "grey"]
  // An edge 10 wide under a ring of 8.6 leaves 0.7 showing on either side.
  const drawCircle = (r: number, stroke: string, strokeWidth: number, dashes?: number[]) => (
    <Circle cx={20} cy={20} {...{ r, stroke, strokeWidth }} fill="none" strokeDasharray={dashes} />
  )
  return (
    <Svg width={BUOY_SIZE} height={BUOY_SIZE} viewBox="0 0 40 40">
      {drawCircle(18.5, rope, 1)}
      {drawCircle(RADIUS, edge, 10)}
      {drawCircle(RADIUS, ring, 8.6)}
      {drawCircle(RADIUS, bands, 8.6, [QUARTER / 2, QUARTER / 2])}
    </Svg>
  )
}
