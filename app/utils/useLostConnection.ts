import { EMULATE_NO_INTERNET } from "@/config/buildSettings"
import { useInternetReachable } from "@/platform/network/useInternetReachable"

import { Time } from "./Time"
import { useDelayedValue } from "./useDelayedValue"

/** A short drop doesn't count as lost; the return of the connection counts at once. */
export const useLostConnection = (): boolean => {
  const isReachable = useInternetReachable()
  const wasReachable = useDelayedValue(isReachable, { delay: 5 * Time.SECOND })
  return EMULATE_NO_INTERNET || (isReachable === false && wasReachable === false)
}
