import { observer } from "mobx-react-lite"

import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Tells whoever couldn't see the end of an order how it ended, wherever they are by then. */
export const LeftOrderDialog = observer(() => {
  const order = useStores().cartStore.orderWithNews
  if (!order) return null

  const { hear, hostName: name, isFree, state } = order
  const outcome = state === "unpaid" ? "unpaid" : isFree ? "free" : "paid"
  const items = order.items.map((item) => `${item.count}x ${item.name}`).join(", ")
  const titleTx = `checkout.left-order.${outcome}.title` as const
  return (
    <Dialog aria-label={translate(titleTx)} gap="contentMarginSm" onDismiss={hear}>
      <Text role="heading" variant="bodyLgBold" textAlign="center" tx={titleTx} />
      <Text textAlign="center" tx={`checkout.left-order.${outcome}.message`} txOptions={{ name, items }} />
      <Button tx="button.got-it" onPress={hear} />
    </Dialog>
  )
})
