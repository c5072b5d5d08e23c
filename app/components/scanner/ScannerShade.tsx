import { StyleSheet, useWindowDimensions } from "react-native"
import Svg from "react-native-svg"
import { AnimatedPath } from "./AnimatedPath"
import { QR_VIEWFINDER_BORDER_RADIUS, QR_VIEWFINDER_MARGIN_TOP, QR_VIEWFINDER_SIZE } from "./scannerLayout"
import type { DrawingColor } from "./useQrScannerColors"

const SHADE = 0.6
/** A pixel smaller than the brackets, which then cover the edge. */
const SIDE = QR_VIEWFINDER_SIZE - 1

const roundedSquare = (left: number, top: number, side: number, radius: number) => {
  const straight = side - 2 * radius
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x} ${y}`
  return [
    `M${left + radius} ${top}h${straight}${corner(radius, radius)}`,
    `v${straight}${corner(-radius, radius)}`,
    `h${-straight}${corner(-radius, -radius)}`,
    `v${-straight}${corner(radius, -radius)}Z`,
  ].join("")
}

/**
 * Dims the camera all around the viewfinder's hole. A drawing on top, not a mask: phones show the camera on a
 * surface of its own, which masks don't reach.
 */
export const ScannerShade = ({ color }: { color: DrawingColor }) => {
  const { width, height } = useWindowDimensions()
  const hole = roundedSquare((width - SIDE) / 2, QR_VIEWFINDER_MARGIN_TOP, SIDE, QR_VIEWFINDER_BORDER_RADIUS)
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} pointerEvents="none">
      <AnimatedPath
        d={`M0 0H${width}V${height}H0Z${hole}`}
        fillRule="evenodd"
        fillOpacity={SHADE}
        animatedProps={color}
      />
    </Svg>
  )
}
