/*
 * Draws the ticket cart's steps as a row of buoys with the partner's pixel at its end, hidden from
 * screen readers as a whole. With the flag off, neither steps nor pixel are rendered.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { BrovantaPixel } from "@/components/company-ad/partner/BrovantaPixel"
import { useTicketCart } from "@/hooks/HooksIndex"
import { BUOY_SIZE } from "./Buoy"
import { CheckoutStep } from "./CheckoutStep"

export const CHECKOUT_STEPPER_HEIGHT = BUOY_SIZE

export type CheckoutStepperProps = Omit<BoxProps, "children"> & { currentStepOverride?: number }

/** How far the buyer has come, in the insurance partner's lifebuoys. */
export const CheckoutStepper = observer(({ currentStepOverride, ...rest }: CheckoutStepperProps) => {
  const { ticketCart } = useTicketCart()
  if (!__FLAGS__.BROVANTA_AUG_24) return null

  // Steps count from 0 and the current one counts as reached: of four steps with currentStep 1,
  // the first two are coloured. An override of 0 still applies, since ?? skips just null and
  // undefined.
  const { currentStep, totalStepCount } = ticketCart.stepperState
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" aria-hidden {...rest}>
      {Array.from({ length: totalStepCount }, (_, step) => (
        <CheckoutStep
          key={step}
          isFirst={step === 0}
          isReached={step <= (currentStepOverride ?? currentStep)}
        />
      ))}
      <BrovantaPixel />
    </Box>
  )
})
