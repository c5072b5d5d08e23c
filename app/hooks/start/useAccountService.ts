import { useRef } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { useAppFocus } from "@/utils/navigation/useAppFocus"

import { useAccountRetry } from "./useAccountRetry"
import { useStoreReaction } from "./useStoreReaction"

/** Loads the account once for each sign-in, and again where that may have changed or failed. */
export const useAccountService = () => {
  const rootStore = useStores()
  const isArmed = useRef(true)

  useStoreReaction(
    ({ authService, accountService }) => ({
      authStatus: authService.authStatus,
      shouldGetAccount: accountService.shouldGetAccount,
    }),
    ({ authStatus, shouldGetAccount }, { authService, accountService }) => {
      if (authStatus === "PENDING") return

      if (authService.isSignedIn && shouldGetAccount && isArmed.current) {
        isArmed.current = false
        void accountService.getAccount()
      } else if (isArmed.current) {
        accountService.finishInitializing()
      } else if (authStatus === "UNAUTHENTICATED") {
        isArmed.current = true
      }
    },
  )

  useAccountRetry()

  // Students confirm their student address outside the app.
  useAppFocus(() => {
    if (rootStore.authService.awaitingStudentVerification) void rootStore.accountService.getAccount()
  }, [rootStore])
}
