import { useRef } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { useAppFocus } from "@/utils/navigation/useAppFocus"

import { useAccountRetry } from "./useAccountRetry"
import { useStoreReaction } from "./useStoreReaction"

/** Loads the account once for each sign-in, and again where that may have changed or failed. */
export const useAccountService = () => {
  const rootStore = useStores()
  const loadedFor = useRef<string>(undefined)

  useStoreReaction(
    ({ authService, accountService }) => ({
      authStatus: authService.authStatus,
      userId: authService.userId,
      shouldGetAccount: accountService.shouldGetAccount,
    }),
    ({ authStatus, userId, shouldGetAccount }, { accountService }) => {
      if (authStatus === "PENDING") return

      if (authStatus === "UNAUTHENTICATED") {
        loadedFor.current = undefined
        accountService.finishInitializing()
      } else if (shouldGetAccount && loadedFor.current !== userId) {
        loadedFor.current = userId
        void accountService.getAccount()
      }
    },
  )

  useAccountRetry()

  // Students confirm their student address outside the app.
  useAppFocus(() => {
    if (rootStore.authService.awaitingStudentVerification) void rootStore.accountService.getAccount()
  }, [rootStore])
}
