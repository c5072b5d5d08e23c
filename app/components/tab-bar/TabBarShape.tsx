import { memo } from "react"
import { useWindowDimensions } from "react-native"
import Svg, { Path } from "react-native-svg"
import { Box } from "@/components/box/Box"
import { colors, type ReColor } from "@/theme/ThemeIndex"
import { TAB_BAR_CONTAINER_HEIGHT } from "./tabBarStyles"

const BAND_TOP = 13
const CORNER_RADIUS = 24
const BUMP_WIDTH = 78

// One outline, not a piece for each part: browsers would show seams between them.
const getOutline = (width: number) =>
  [
    `M0 ${TAB_BAR_CONTAINER_HEIGHT}V${BAND_TOP + CORNER_RADIUS}`,
    `a${CORNER_RADIUS} ${CORNER_RADIUS} 0 0 1 ${CORNER_RADIUS} ${-CORNER_RADIUS}`,
    `H${(width - BUMP_WIDTH) / 2}`,
    "c7.1325 0 13.6549 -3.5833 19.6752 -7.4082",
    "c5.5734 -3.541 12.1866 -5.5918 19.2788 -5.5918",
    "c7.0922 0 13.7054 2.0508 19.2788 5.5918",
    "c6.0203 3.8249 12.5427 7.4082 19.6752 7.4082",
    `H${width - CORNER_RADIUS}`,
    `a${CORNER_RADIUS} ${CORNER_RADIUS} 0 0 1 ${CORNER_RADIUS} ${CORNER_RADIUS}`,
    `V${TAB_BAR_CONTAINER_HEIGHT}Z`,
  ].join("")

/** The bar's outline with the bump for the home button, filled down to the screen's edge. */
export const TabBarShape = memo(({ color }: { color: ReColor }) => {
  const { width } = useWindowDimensions()
  return (
    <>
      <Svg width={width} height={TAB_BAR_CONTAINER_HEIGHT}>
        <Path d={getOutline(width)} fill={colors[color]} />
      </Svg>
      <Box flex={1} backgroundColor={color} />
    </>
  )
})
TabBarShape.displayName = "TabBarShape"
