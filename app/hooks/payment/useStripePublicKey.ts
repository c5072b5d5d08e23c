import { useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Fetches the payment provider's public key early, so that no checkout has to wait for it. */
export const useStripePublicKey = () => {
  const { paymentService } = useStores()
  const { stripePublicKey } = paymentService

  useEffect(() => {
    if (!stripePublicKey) void paymentService.getStripePublicKey()
  }, [paymentService, stripePublicKey])
}
