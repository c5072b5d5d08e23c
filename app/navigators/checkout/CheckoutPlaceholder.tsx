import type { ComponentProps } from "react"

import { NoDataView, Screen } from "@/components/ComponentsIndex"

/** Shown while a checkout can't take payments. */
export const CheckoutPlaceholder = ({ status }: Pick<ComponentProps<typeof NoDataView>, "status">) => (
  <Screen>
    <NoDataView icon="x-mark" tx="checkout.placeholder" status={status} />
  </Screen>
)
