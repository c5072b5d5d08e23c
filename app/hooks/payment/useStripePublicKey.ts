import { useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Fetches the payment provider's public key, unless it is there. */
export const useStripePublicKey = () => {
  const { paymentService } = useStores()
  const { stripePublicKey } = paymentService

  useEffect(() => {
    if (!stripePublicKey) void paymentService.getStripePublicKey()
  }, [paymentService, stripePublicKey])
}
