import { observer } from "mobx-react-lite"

import { NoDataView, Screen } from "@/components/ComponentsIndex"
import { useStripePublicKey } from "@/hooks/payment/useStripePublicKey"
import type { OperationStatus } from "@/models/helpers/status"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Shown while a checkout can't take payments. Asks once more for the provider's key if that has failed before. */
export const CheckoutPlaceholder = observer(({ status }: { status: OperationStatus }) => {
  const { hasQueriedStripePublicKey, isAskingForKey } = useStores().paymentService
  useStripePublicKey()

  const shownStatus = isAskingForKey ? "pending" : status
  return (
    <Screen>
      <NoDataView
        icon="x-mark"
        tx="checkout.placeholder"
        status={hasQueriedStripePublicKey ? shownStatus : "idle"}
      />
    </Screen>
  )
})
