import { reaction } from "mobx"
import { useEffect } from "react"

import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useInternetReachable } from "@/platform/network/useInternetReachable"
import { Time } from "@/utils/Time"

const FIRST_DELAY = 5 * Time.SECOND
const LONGEST_DELAY = 5 * Time.MINUTE

const hasFailed = ({ authService, accountService }: RootStore) =>
  authService.isSignedIn && accountService.shouldGetAccount && accountService.status === "error"

/** Without their account a signed-in user is stuck, so a failed load is tried again: less and less often. */
export const useAccountRetry = () => {
  const rootStore = useStores()
  const isReachable = useInternetReachable()

  useEffect(() => {
    let delay = FIRST_DELAY
    let timer: ReturnType<typeof setTimeout> | undefined

    const stopRetries = reaction(
      () => hasFailed(rootStore),
      (isDue) => {
        clearTimeout(timer)
        if (!isDue) return
        timer = setTimeout(() => void rootStore.accountService.getAccount(), delay)
        delay = Math.min(2 * delay, LONGEST_DELAY)
      },
      { fireImmediately: true },
    )
    const stopResets = reaction(
      () => rootStore.accountService.hasAccount || !rootStore.authService.isSignedIn,
      () => {
        delay = FIRST_DELAY
      },
    )

    return () => {
      clearTimeout(timer)
      stopRetries()
      stopResets()
    }
  }, [rootStore])

  useEffect(() => {
    if (isReachable && hasFailed(rootStore)) void rootStore.accountService.getAccount()
  }, [isReachable, rootStore])
}
