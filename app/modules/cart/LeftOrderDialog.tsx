/*
 * Shows a dialog for as long as the cart store has an order with news. State and price pick one of
 * five outcomes, whose name is part of the translation keys for title and message. The button and
 * a dismissal both call the order's hear.
 */
import { observer } from "mobx-react-lite"

import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { SUPPORT_EMAIL_ADDRESS as supportAddress } from "@/config/buildSettings"
import { translate } from "@/i18n/I18nIndex"
import type { Order } from "@/models/cart/OrderModel"
import { useStores } from "@/models/root-store/RootStoreIndex"

/**
 * An unclear state wins over the price. Any state other than unclear and failed counts as a
 * success, so a free order then gives "free".
 */
const getOutcome = ({ isFree, state }: Order) => {
  if (state === "unclear") return "unclear"
  if (state === "failed") return isFree ? "not-ordered" : "unpaid"
  return isFree ? "free" : "paid"
}

/** Tells whoever couldn't see the end of an order how it ended, wherever they are by then. */
export const LeftOrderDialog = observer(() => {
  const order = useStores().cartStore.orderWithNews
  if (!order) return null

  const { hear, hostName: name } = order
  const outcome = getOutcome(order)
  // Two of A and one of B read "2x A, 1x B".
  const items = order.items.map((item) => `${item.count}x ${item.name}`).join(", ")
  const titleTx = `checkout.left-order.${outcome}.title` as const
  return (
    <Dialog aria-label={translate(titleTx)} gap="contentMarginSm" onDismiss={hear}>
      <Text role="heading" variant="bodyLgBold" textAlign="center" tx={titleTx} />
      <Text
        textAlign="center"
        tx={`checkout.left-order.${outcome}.message`}
        txOptions={{ name, items, supportAddress }}
      />
      <Button tx="button.got-it" onPress={hear} />
    </Dialog>
  )
})
