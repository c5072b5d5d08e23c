import { type ComponentType, useEffect, useState } from "react"

import type { PaymentProviderProps } from "@/platform/payment/contract"
import { retried } from "@/utils/retried"

/** Browsers have no provider; in the test channels, the sheet that stands in for it is drawn here. */
export const PaymentProvider = ({ children }: PaymentProviderProps) => {
  const [Sheet, setSheet] = useState<ComponentType>()

  useEffect(() => {
    if (
      process.env.EXPO_PUBLIC_RELEASE_CHANNEL === "development" ||
      process.env.EXPO_PUBLIC_RELEASE_CHANNEL === "testing"
    ) {
      void retried(() => import("./TestPaymentSheet")).then(({ TestPaymentSheet }) =>
        setSheet(() => TestPaymentSheet),
      )
    }
  }, [])

  return (
    <>
      {children}
      {Sheet && <Sheet />}
    </>
  )
}
