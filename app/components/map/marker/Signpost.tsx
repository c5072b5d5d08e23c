/*
 * Draws a label in a box on a thin pole with a ball at its foot. The parts stack to 29 + 10 + 8 =
 * 47, the height from which `markerLayout` works out the anchor, so the label keeps to one line
 * and ignores the phone's font scaling.
 */
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { PIN_BALL_DIAMTER, PIN_HEIGHT, TEXT_BOX_HEIGHT } from "./markerLayout"

export const Signpost = ({ label, maxWidth }: { label?: string; maxWidth: number }) => (
  // One view, also for the phone: see `Dot`
  <Box collapsable={false} alignItems="center">
    <Box
      height={TEXT_BOX_HEIGHT}
      maxWidth={maxWidth}
      paddingHorizontal="s"
      alignItems="center"
      justifyContent="center"
      backgroundColor="mapMarkerBackground"
      borderWidth={2}
      borderColor="mapMarkerBorder"
      borderRadius="xs"
    >
      <Text
        variant="bodySmBoldTemp"
        color="mapMarkerLabel"
        numberOfLines={1}
        allowFontScaling={false}
        text={label}
      />
    </Box>
    <Box width={1} height={PIN_HEIGHT} backgroundColor="mapMarkerBackground" />
    <Box
      width={PIN_BALL_DIAMTER}
      height={PIN_BALL_DIAMTER}
      backgroundColor="mapMarkerBackground"
      style={{ borderRadius: PIN_BALL_DIAMTER / 2 }}
    />
  </Box>
)
