import { Box } from "@/components/box/Box"
import { DOT_DIAMETER } from "./markerLayout"

const TOUCH_SIZE = 24

export const Dot = () => (
  <Box
    // Android's map draws a marker as large as the first view in it, and styles alone make none.
    collapsable={false}
    width={TOUCH_SIZE}
    height={TOUCH_SIZE}
    alignItems="center"
    justifyContent="center"
  >
    <Box
      width={DOT_DIAMETER}
      height={DOT_DIAMETER}
      backgroundColor="mapMarkerBackground"
      borderWidth={1}
      borderColor="mapMarkerBorder"
      style={{ borderRadius: DOT_DIAMETER / 2 }}
    />
  </Box>
)
