/*
 * Labels the form's button by what follows it, a review or the checkout, and shows it as loading
 * while the cart sends the answers.
 */
import { observer } from "mobx-react-lite"
import { ButtonStack } from "@/components/ComponentsIndex"
import { useMembershipCart } from "@/hooks/HooksIndex"

export const FormButtonStack = observer(({ onSubmit }: { onSubmit: () => Promise<void> }) => {
  const { membershipType, updateApplicationAnswersStatus } = useMembershipCart().membershipCart
  const next = membershipType.requiresReview ? "requires-review" : "ready-to-checkout"
  return (
    <ButtonStack
      primaryCta={{
        tx: `membership-checkout.application-form.primary-cta:button-text.${next}`,
        loading: updateApplicationAnswersStatus === "pending",
        // The promise is dropped on purpose, since the press handler has no use for its result.
        onPress: () => void onSubmit(),
      }}
    />
  )
})
