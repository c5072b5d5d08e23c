/*
 * Draws the button that submits the answers, with the stepper set to step 1, next after the ticket
 * types' step 0.
 */
import { ButtonStack } from "@/components/ComponentsIndex"
import { CheckoutStepper } from "@/modules/ModulesIndex"

export const FormButtonStack = ({ onSubmit }: { onSubmit: () => Promise<void> }) => (
  <ButtonStack
    primaryCta={{
      tx: "requested-info-screen.continue-to-checkout:button-text",
      onPress: () => void onSubmit(),
    }}
  >
    <CheckoutStepper currentStepOverride={1} marginBottom="contentMarginXs" />
  </ButtonStack>
)
