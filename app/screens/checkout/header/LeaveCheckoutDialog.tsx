/*
 * Renders the question that holds up leaving, and reports the answer through its two callbacks. It
 * navigates nowhere itself: useLeaveQuestion keeps the held action and repeats it when the buyer
 * agrees.
 */
import { observer } from "mobx-react-lite"

import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"

type LeaveCheckoutDialogProps = { onLeave: () => void; onDismiss: () => void }

/** Asks before a reservation is given up, or a payment goes on out of sight. */
export const LeaveCheckoutDialog = observer(({ onLeave, onDismiss }: LeaveCheckoutDialogProps) => {
  const { cart, checkoutScreenTx } = useCart()
  // A payment that may still go through outranks the cart's own message. Without either text the
  // dialog shows just its title and buttons.
  const messageTx = cart.mayBePaid
    ? "checkout.go-back-dialog.payment-message"
    : checkoutScreenTx.goBackDialogMessage
  return (
    <Dialog
      aria-label={translate("checkout.go-back-dialog.title")}
      gap="contentMarginSm"
      onDismiss={onDismiss}
    >
      <Text role="heading" variant="bodyLgBold" textAlign="center" tx="checkout.go-back-dialog.title" />
      {messageTx && <Text textAlign="center" tx={messageTx} />}
      <Button tx="checkout.go-back-dialog.leave-checkout:button-text" onPress={onLeave} />
      <Button variant="tertiary" tx="button.cancel" onPress={onDismiss} />
    </Dialog>
  )
})
