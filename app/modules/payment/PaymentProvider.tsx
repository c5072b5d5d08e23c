import { StripeProvider } from "@stripe/stripe-react-native"

import { MERCHANT_IDENTIFIER } from "@/config/serviceKeys"
import type { PaymentProviderProps } from "@/platform/payment/contract"

/** Around every screen that takes payments. */
export const PaymentProvider = ({ publishableKey, children }: PaymentProviderProps) => (
  <StripeProvider publishableKey={publishableKey} merchantIdentifier={MERCHANT_IDENTIFIER || undefined}>
    {children}
  </StripeProvider>
)
