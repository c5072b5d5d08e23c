import { Box, ButtonStack, Spinner } from "@/components/ComponentsIndex"

import {
  PAYMENT_BUTTON_STACK_CONTENT_HEIGHT,
  PAYMENT_BUTTON_STACK_WITH_STEPPER_CONTENT_HEIGHT,
} from "../checkoutLayout"

/** As high as the payment stack, which takes its place. */
export const WaitingStack = () => (
  <ButtonStack removeSeparator>
    <Box
      justifyContent="center"
      height={
        __FLAGS__.BROVANTA_AUG_24
          ? PAYMENT_BUTTON_STACK_WITH_STEPPER_CONTENT_HEIGHT
          : PAYMENT_BUTTON_STACK_CONTENT_HEIGHT
      }
    >
      <Spinner />
    </Box>
  </ButtonStack>
)
