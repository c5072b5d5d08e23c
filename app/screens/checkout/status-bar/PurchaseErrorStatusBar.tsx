import { observer } from "mobx-react-lite"

import { StatusBar } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"
import { type Cart, isTicketCart } from "@/models/ModelsIndex"

const getMessage = (cart: Cart) => {
  const message = isTicketCart(cart) ? cart.purchaseErrorMessage : undefined
  if (message) return message
  return cart.session?.status === "validationFailed"
    ? translate("checkout.failed-to-reserve-tickets:error-message", { count: cart.totalNumberOfEntries })
    : translate("error.generic")
}

export const PurchaseErrorStatusBar = observer(() => (
  <StatusBar role="alert" variant="alert" text={getMessage(useCart().cart)} />
))
