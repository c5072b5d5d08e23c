/*
 * Draws a tooltip's triangle at window coordinates, centred on the visible part of the anchor.
 */
import { View } from "react-native"
import { getElementVisibleWidth } from "./tooltipPlacement"
import { styles } from "./tooltipStyles"
import type { Anchor } from "./useAnchor"

const HALF_WIDTH = 7.5

export const TooltipPointer = ({ anchor, isDown }: { anchor: Anchor; isDown: boolean }) => {
  const { xOffset, yOffset, elementWidth, elementHeight } = anchor
  const left = xOffset + getElementVisibleWidth(elementWidth, xOffset) / 2 - HALF_WIDTH
  // For an anchor at 200 with a height of 20, the triangle starts at 182 when pointing down and at
  // 222 when pointing up.
  const top = isDown ? yOffset - 13 - 5 : yOffset + elementHeight + 2
  return <View style={[styles.triangle, isDown && styles.down, { position: "absolute", left, top }]} />
}
