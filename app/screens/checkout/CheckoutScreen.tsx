import { Screen } from "@/components/ComponentsIndex"

import { CheckoutFooter } from "./footer/CheckoutFooter"
import { CheckoutHeader } from "./header/CheckoutHeader"
import { CheckoutScreenProvider } from "./CheckoutScreenProvider"
import { CheckoutStatusBar } from "./status-bar/CheckoutStatusBar"
import { CheckoutSummary } from "./summary/CheckoutSummary"
import { useFreshOffer } from "./useFreshOffer"

/** The last step of both checkouts: reserves what is in the cart, and takes the payment. */
export const CheckoutScreen = () => {
  useFreshOffer()
  return (
    <CheckoutScreenProvider>
      <Screen>
        <CheckoutHeader />
        <CheckoutStatusBar />
        <CheckoutSummary />
        <CheckoutFooter />
      </Screen>
    </CheckoutScreenProvider>
  )
}
