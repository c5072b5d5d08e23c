/*
 * Draws one buoy with a bar before it, unless it is the first; the bar takes its colour from the
 * step it leads to.
 */
import { memo } from "react"
import { Box } from "@/components/ComponentsIndex"
import { Buoy } from "./Buoy"

/**
 * With 4 overlapped at each end, 20 of it lie between the buoys.
 */
const BAR_WIDTH = 28
const BAR_HEIGHT = 4
/** How far a buoy lies over the bars beside it. */
const OVERLAP = -4

export const CheckoutStep = memo(({ isReached, isFirst }: { isReached: boolean; isFirst: boolean }) => (
  <>
    {!isFirst && (
      <Box
        width={BAR_WIDTH}
        height={BAR_HEIGHT}
        backgroundColor={isReached ? "checkoutStepperStepActive" : "checkoutStepperStepInactive"}
        style={{ marginHorizontal: OVERLAP }}
      />
    )}
    <Buoy isReached={isReached} />
  </>
))
CheckoutStep.displayName = "CheckoutStep"
