import { act, renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { CartContext } from "@/hooks/HooksIndex"
import { openCheckout } from "@/models/cart/openCheckout.fixture"
import { Time } from "@/utils/Time"

import { useCanAutoReserve } from "./useCanAutoReserve"

test("turns true when the last ten minutes begin", () => {
  jest.useFakeTimers()
  // With the release 11 minutes away, one minute leads exactly to the boundary, where the answer
  // is still no. The hook's timer is set one millisecond later, at 60,001 ms, and its redraw is
  // what brings out the new answer.
  const { cart } = openCheckout(Date.now() + 11 * Time.MINUTE)
  const wrapper = ({ children }: PropsWithChildren) => (
    <CartContext.Provider value={{ cart }}>{children}</CartContext.Provider>
  )
  const { result } = renderHook(useCanAutoReserve, { wrapper })
  act(() => jest.advanceTimersByTime(Time.MINUTE))
  expect(result.current).toBe(false)
  act(() => jest.advanceTimersByTime(1))
  expect(result.current).toBe(true)
  jest.useRealTimers()
})
