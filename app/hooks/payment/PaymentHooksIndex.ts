export { usePayment } from "./usePayment"
export { useStripePublicKey } from "./useStripePublicKey"
