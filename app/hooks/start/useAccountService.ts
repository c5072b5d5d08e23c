import { compareStructural, reaction } from "mobx"
import { useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { useAppFocus } from "@/utils/navigation/useAppFocus"

import { useAccountRetry } from "./useAccountRetry"

/** Loads the account once for each sign-in, and again where that may have changed or failed. */
export const useAccountService = () => {
  const rootStore = useStores()

  useEffect(() => {
    let isArmed = true
    return reaction(
      () => [rootStore.authService.authStatus, rootStore.accountService.shouldGetAccount] as const,
      ([authStatus, shouldGetAccount]) => {
        const { accountService, authService } = rootStore
        if (authStatus === "PENDING") return

        if (authService.isSignedIn && shouldGetAccount && isArmed) {
          isArmed = false
          void accountService.getAccount()
        } else if (isArmed) {
          accountService.finishInitializing()
        } else if (authStatus === "UNAUTHENTICATED") {
          isArmed = true
        }
      },
      { fireImmediately: true, equals: compareStructural },
    )
  }, [rootStore])

  useAccountRetry()

  // Students confirm their student address outside the app.
  useAppFocus(() => {
    if (rootStore.authService.awaitingStudentVerification) void rootStore.accountService.getAccount()
  }, [rootStore])
}
