import { observer } from "mobx-react-lite"

import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useStripePublicKey } from "@/hooks/payment/useStripePublicKey"
import type { OperationStatus } from "@/models/helpers/status"
import { useStores } from "@/models/root-store/RootStoreIndex"

type CheckoutPlaceholderProps = {
  /** How the loading of what is on sale stands. */
  status: OperationStatus
  retry: () => void
}

/** Shown while a checkout can't take payments. Asks once more for the provider's key if that has failed before. */
export const CheckoutPlaceholder = observer(({ status, retry }: CheckoutPlaceholderProps) => {
  const { getStripePublicKey, hasQueriedStripePublicKey, isAskingForKey, stripePublicKey } =
    useStores().paymentService
  useStripePublicKey()
  const retryAll = () => {
    if (!stripePublicKey) void getStripePublicKey()
    retry()
  }

  const shownStatus = isAskingForKey ? "pending" : status
  return (
    <Screen>
      <DetailHeader removeBorder />
      <NoDataView
        icon="x-mark"
        tx="checkout.placeholder"
        status={hasQueriedStripePublicKey ? shownStatus : "idle"}
        refresher={retryAll}
      />
    </Screen>
  )
})
