/*
 * Draws a horizontal dashed line as wide as a ticket, taking the width from the screen's context
 * and the colour from the theme.
 */
import { memo } from "react"
import Svg, { Line } from "react-native-svg"
import { type ReColor, useTheme } from "@/theme/ThemeIndex"
import { PERFORATION_HEIGHT } from "./ticketLayout"
import { useTicketScreenContext } from "./TicketScreenContext"

/**
 * A stroke spreads evenly to both sides of its line, so at half the height it fills the drawing
 * without being clipped.
 */
const MIDDLE = PERFORATION_HEIGHT / 2
/**
 * Dashes and gaps are each four times as long as the line is thick.
 */
const DASH = 4 * PERFORATION_HEIGHT

/** The dashed line that a section could be torn off at. */
export const Perforation = memo(({ color = "ticketScreenBackground" }: { color?: ReColor }) => {
  const { colors } = useTheme()
  const { width } = useTicketScreenContext().itemDimensions
  return (
    <Svg width={width} height={PERFORATION_HEIGHT}>
      <Line
        x1={0}
        y1={MIDDLE}
        x2={width}
        y2={MIDDLE}
        stroke={colors[color]}
        strokeWidth={PERFORATION_HEIGHT}
        strokeDasharray={[DASH, DASH]}
      />
    </Svg>
  )
})
// memo gets an arrow function without a name, so the name for the developer tools is set by hand.
Perforation.displayName = "Perforation"
