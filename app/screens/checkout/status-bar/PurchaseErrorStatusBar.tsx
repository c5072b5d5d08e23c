/*
 * Shows why the purchase failed: the cart's own message first, then a text about the reservation
 * if validation failed, and otherwise a generic one.
 */
import { observer } from "mobx-react-lite"

import { StatusBar } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"

const getMessage = ({ cart, checkoutScreenTx }: ReturnType<typeof useCart>) => {
  if (cart.purchaseErrorMessage) return cart.purchaseErrorMessage
  return cart.session?.status === "validationFailed"
    ? translate(checkoutScreenTx.failedToReserve, { count: cart.totalNumberOfEntries })
    : translate("error.generic")
}

/**
 * getMessage reads the cart during the render, so observer tracks it.
 */
export const PurchaseErrorStatusBar = observer(() => (
  <StatusBar role="alert" variant="alert" text={getMessage(useCart())} />
))
