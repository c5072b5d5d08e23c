/*
 * Wraps a section's content in a box and draws the torn look over its edges: a dashed line between
 * two round cut-outs. The upper edge is always drawn and the lower one on request, so stacked
 * sections share one seam instead of drawing two.
 */
import { Box } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { ReColor } from "@/theme/ThemeIndex"
import { Perforation } from "./Perforation"
import { CUT_OUT_DIAMETER, CUT_OUT_RADIUS, PERFORATION_HEIGHT } from "./ticketLayout"

/**
 * Doubles as the name of the style property that the shapes are offset by.
 */
type Edge = "top" | "bottom"

/**
 * A circle in the screen's colour with its centre on the box's corner, so that a quarter of it
 * seems cut out.
 */
const CutOut = ({ edge, side }: { edge: Edge; side: "left" | "right" }) => (
  <Box
    position="absolute"
    width={CUT_OUT_DIAMETER}
    height={CUT_OUT_DIAMETER}
    backgroundColor="ticketScreenBackground"
    style={{ [edge]: -CUT_OUT_RADIUS, [side]: -CUT_OUT_RADIUS, borderRadius: CUT_OUT_RADIUS }}
  />
)

/**
 * Moved out by half its height, so the line straddles the edge evenly.
 */
const PerforatedEdge = ({ edge, color }: { edge: Edge; color?: ReColor }) => (
  <>
    <Box position="absolute" left={0} style={{ [edge]: -PERFORATION_HEIGHT / 2 }}>
      <Perforation color={color} />
    </Box>
    <CutOut edge={edge} side="left" />
    <CutOut edge={edge} side="right" />
  </>
)

/**
 * Without a topPerforationColor the line falls back to Perforation's own default.
 */
export type PerforatedBoxProps = BoxProps & { perforateBottom?: boolean; topPerforationColor?: ReColor }

/** The frame of a ticket's section. Its upper edge lies on the seam with the section above. */
export const PerforatedBox = ({
  perforateBottom = false,
  topPerforationColor,
  children,
  ...rest
}: PerforatedBoxProps) => (
  <Box backgroundColor="background" {...rest}>
    {children}
    <PerforatedEdge edge="top" color={topPerforationColor} />
    {perforateBottom && <PerforatedEdge edge="bottom" />}
  </Box>
)
