import { Dimensions, type ViewStyle } from "react-native"
import { spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"

/** The gap between anchor and bubble beyond the one that their placement leaves. */
export const TOOLTIP_ELEMENT_MARGIN = 5
export const TOOLTIP_MAX_WIDTH = Math.min(WINDOW_WIDTH - 2 * spacing.screenPadding, 250)
export const TOOLTIP_PADDING_VERTICAL = "containerPaddingSm"

const ANCHOR_GAP = 10
const WINDOW_MARGIN = 10
/** How far the bubble reaches past the anchor's middle, so that the pointer stands on it. */
const POINTER_ROOM = 18
const ROUNDING = 0.001

type Direction = -1 | 1

/** The width of the part of an element that lies within the window. */
export const getElementVisibleWidth = (
  width: number,
  x: number,
  windowWidth = Dimensions.get("window").width,
) => {
  if (x < 0) return width - x
  return x + width <= windowWidth ? width : windowWidth - x
}

/** The quarter of the window with the most room around a point. On a tie, up goes before down and left first. */
const getRoomiestDirections = (centreX: number, centreY: number): [Direction, Direction] => {
  const window = Dimensions.get("window")
  const [up, right, down, left] = [centreY, window.width - centreX, window.height - centreY, centreX]
  const quadrants: { area: number; directions: [Direction, Direction] }[] = [
    { area: up * left, directions: [-1, -1] },
    { area: up * right, directions: [1, -1] },
    { area: right * down, directions: [1, 1] },
    { area: down * left, directions: [-1, 1] },
  ]
  return quadrants.reduce((best, quadrant) => (quadrant.area > best.area ? quadrant : best)).directions
}

const keepInWindow = (x: number, width: number, directionX: Direction) => {
  const windowWidth = Dimensions.get("window").width
  if (directionX < 0) {
    if (x < 1) return WINDOW_MARGIN
    return x > windowWidth ? windowWidth - WINDOW_MARGIN : x
  }
  const room = windowWidth - x
  return room >= width ? x : x - (width - room + WINDOW_MARGIN)
}

/** The bubble's top left corner, for an anchor at a place and of a size. */
export const getTooltipCoordinate = (
  x: number,
  y: number,
  elementWidth: number,
  elementHeight: number,
  width: number,
  height: number,
) => {
  const centreX = x + getElementVisibleWidth(elementWidth, x) / 2
  const centreY = y + elementHeight / 2
  const [directionX, directionY] = getRoomiestDirections(centreX, centreY)

  const left = centreX - (POINTER_ROOM - ROUNDING) * directionX - (directionX < 0 ? width : 0)
  const top = centreY + (elementHeight / 2 + ANCHOR_GAP) * directionY - (directionY < 0 ? height : 0)
  return { x: keepInWindow(left, width, directionX), y: top }
}

export type TooltipLayout = {
  xOffset: number
  yOffset: number
  elementWidth: number
  elementHeight: number
  width: number
  height: number
}

export const getTooltipLayout = (layout: TooltipLayout) => {
  const { xOffset, yOffset, elementWidth, elementHeight, width, height } = layout
  const { x, y } = getTooltipCoordinate(xOffset, yOffset, elementWidth, elementHeight, width, height)
  return { position: "absolute", top: y, left: x, height, width } satisfies ViewStyle
}
