import { reaction } from "mobx"
import { useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import type { IdentityUser } from "@/platform/identity/contract"
import { identityProvider } from "@/platform/identity/identityProvider"
import type { Unsubscribe } from "@/platform/Unsubscribe"
import { logger } from "@/utils/logger/LoggerIndex"

/** Follows who is signed in. Until the identity provider has answered, the auth status stays pending. */
export const useAuthService = () => {
  const rootStore = useStores()

  useEffect(() => {
    const { authService } = rootStore
    let subscriptions: Unsubscribe[] = []
    const unsubscribe = () => subscriptions.forEach((end) => end())

    const followUser = (user: IdentityUser | null) => {
      if (!user) {
        logger.log("Auth state changed: unauthenticated")
        if (authService.authStatus !== "UNAUTHENTICATED") authService.setAuthStatus("UNAUTHENTICATED")
        return
      }
      logger.log(
        `Auth state changed: authenticated with ${user.emailVerified ? "verified" : "unverified"} email`,
      )
      logger.setUserId(user.uid)
      authService.setAuthStatus(user.emailVerified ? "AUTHENTICATED" : "VERIFICATION_PENDING")
    }

    const followVerification = (user: IdentityUser | null) => {
      if (user?.emailVerified && authService.verificationPending) followUser(user)
    }

    // The provider reports its user to each new subscriber, so that it has the last word on every change.
    const subscribe = () => {
      unsubscribe()
      subscriptions = [
        identityProvider.onAuthStateChanged(followUser),
        identityProvider.onUserChanged(followVerification),
      ]
    }
    const stop = reaction(() => authService.authStatus, subscribe, { fireImmediately: true })

    return () => {
      stop()
      unsubscribe()
    }
  }, [rootStore])
}
