/*
 * Shares one cancel token source among the components inside the provider, so that leaving the
 * screen can cancel through the same ref that the others read. Outside a provider the ref holds
 * null, and there is nothing to cancel.
 */
import { createContext, type PropsWithChildren, type RefObject, useContext, useMemo } from "react"

import { type CancelTokenSource, useCancelToken } from "@/services/api/ApiIndex"

type CheckoutScreenContextValue = {
  /** Breaks off the requests of the screen's purchases. */
  cancelTokenSource: RefObject<CancelTokenSource | null>
}

const CheckoutScreenContext = createContext<CheckoutScreenContextValue>({
  cancelTokenSource: { current: null },
})

export const useCheckoutScreenContext = () => useContext(CheckoutScreenContext)

export const CheckoutScreenProvider = ({ children }: PropsWithChildren) => {
  const cancelTokenSource = useCancelToken()
  const value = useMemo(() => ({ cancelTokenSource }), [cancelTokenSource])
  return <CheckoutScreenContext.Provider value={value}>{children}</CheckoutScreenContext.Provider>
}
