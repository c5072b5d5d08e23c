/*
 * Draws the viewfinder's four corners by turning one bracket about the centre in quarter turns.
 */
import Svg, { G } from "react-native-svg"
import { AnimatedPath } from "./AnimatedPath"
import { QR_VIEWFINDER_SIZE } from "./scannerLayout"
import type { DrawingColor } from "./useQrScannerColors"

/**
 * The bracket's coordinates and the turning point at 140 count in this unit; the view box scales
 * them to `QR_VIEWFINDER_SIZE`.
 */
const SIDE = 280
/** The top left corner's bracket, clockwise from the foot of its vertical arm. */
const bracket = "M0 90V32A32 32 0 0 1 32 0H90A4 4 0 0 1 86 4H32A28 28 0 0 0 4 32V86A4 4 0 0 1 0 90Z"

export const Viewfinder = ({ color }: { color: DrawingColor }) => (
  <Svg width={QR_VIEWFINDER_SIZE} height={QR_VIEWFINDER_SIZE} viewBox={`0 0 ${SIDE} ${SIDE}`}>
    {[0, 90, 180, 270].map((turn) => (
      <G key={turn} transform={`rotate(${turn} ${SIDE / 2} ${SIDE / 2})`}>
        <AnimatedPath d={bracket} animatedProps={color} />
      </G>
    ))}
  </Svg>
)
