import { Box } from "@/components/box/Box"
import { DOT_DIAMETER } from "./markerLayout"

export const Dot = () => (
  <Box
    width={DOT_DIAMETER}
    height={DOT_DIAMETER}
    backgroundColor="mapMarkerBackground"
    borderWidth={1}
    borderColor="mapMarkerBorder"
    style={{ borderRadius: DOT_DIAMETER / 2 }}
  />
)
