import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"

type LeaveCheckoutDialogProps = { onLeave: () => void; onDismiss: () => void }

/** Asks before a reservation or a payment is given up. */
export const LeaveCheckoutDialog = ({ onLeave, onDismiss }: LeaveCheckoutDialogProps) => {
  const { goBackDialogMessage } = useCart().checkoutScreenTx
  return (
    <Dialog
      aria-label={translate("checkout.go-back-dialog.title")}
      gap="contentMarginSm"
      onDismiss={onDismiss}
    >
      <Text role="heading" variant="bodyLgBold" textAlign="center" tx="checkout.go-back-dialog.title" />
      {goBackDialogMessage && <Text textAlign="center" tx={goBackDialogMessage} />}
      <Button tx="checkout.go-back-dialog.leave-checkout:button-text" onPress={onLeave} />
      <Button variant="tertiary" tx="button.cancel" onPress={onDismiss} />
    </Dialog>
  )
}
