/*
 * Reads the cart and shows its bottom line, once there is a currency, above the button that calls
 * onContinue. The button is disabled while the cart has no items or the membership type still
 * requires other memberships.
 */
import { observer } from "mobx-react-lite"
import { ButtonStack, Separator } from "@/components/ComponentsIndex"
import { useMembershipCart } from "@/hooks/HooksIndex"
import { CheckoutBottomLine } from "@/modules/ModulesIndex"

/** What the periods cost, and the way on. */
export const SummaryButtonStack = observer(({ onContinue }: { onContinue: () => void }) => {
  const { currency, hasItems, membershipType } = useMembershipCart().membershipCart
  return (
    <>
      <Separator />
      {currency && <CheckoutBottomLine />}
      <ButtonStack
        removeSeparator
        primaryCta={{
          tx: "ticket-cart.continue:button-text",
          disabled: !hasItems || membershipType.requiresAdditionalMemberships,
          onPress: onContinue,
        }}
      />
    </>
  )
})
