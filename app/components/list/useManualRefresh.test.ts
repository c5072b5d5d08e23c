/*
 * Checks that only a pending status after a call of `refresh` counts as the user's refresh, and
 * only until that request ends.
 */
import { act, renderHook } from "@testing-library/react-native"
import type { OperationStatus } from "@/models/helpers/status"
import { useManualRefresh } from "./useManualRefresh"

test("tells the refresh that was asked for from the requests after it", () => {
  const refresher = jest.fn()
  const { result, rerender } = renderHook((status: OperationStatus) => useManualRefresh(refresher, status), {
    initialProps: "error",
  })
  const isRefreshingAt = (status: OperationStatus) => {
    rerender(status)
    return result.current.isRefreshing
  }

  expect(isRefreshingAt("pending")).toBe(false)
  act(() => result.current.refresh())
  expect(refresher).toHaveBeenCalledTimes(1)
  // The statuses run in this order on one hook: "done" withdraws the request, so the second
  // "pending" is not the user's.
  expect((["pending", "done", "pending"] as const).map(isRefreshingAt)).toEqual([true, false, false])
})
