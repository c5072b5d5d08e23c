/*
 * Carries what the identity provider reports into the auth service: a missing user makes the
 * status UNAUTHENTICATED, a present one goes to setUser. Each change of that status drops both
 * provider listeners and adds new ones, and unmounting drops them for good.
 */
import { useEffect, useRef } from "react"

import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import type { IdentityUser } from "@/platform/identity/contract"
import { identityProvider } from "@/platform/identity/identityProvider"
import type { Unsubscribe } from "@/platform/Unsubscribe"
import { logger } from "@/utils/logger/LoggerIndex"

import { useDeviceRelease } from "./useDeviceRelease"
import { useStoreReaction } from "./useStoreReaction"

type AuthService = RootStore["authService"]

const followUser = (authService: AuthService, user: IdentityUser | null) => {
  if (!user) {
    logger.log("Auth state changed: unauthenticated")
    if (authService.authStatus !== "UNAUTHENTICATED") authService.setAuthStatus("UNAUTHENTICATED")
    return
  }
  // While the store has no user, a report of the one who is just leaving calls signOut, where
  // setUser would bring them back.
  if (authService.userId === undefined && authService.leavingUserId === user.uid) {
    void authService.signOut()
    return
  }
  logger.log(`Auth state changed: authenticated with ${user.emailVerified ? "verified" : "unverified"} email`)
  logger.setUserId(user.uid)
  authService.setUser(user)
}

const subscribe = (authService: AuthService): Unsubscribe => {
  const subscriptions = [
    identityProvider.onAuthStateChanged((user) => followUser(authService, user)),
    identityProvider.onUserChanged((user) => {
      // Lets a user through only when the email is verified and the store still waits for that; a
      // null user is left to the listener above.
      if (user?.emailVerified && authService.verificationPending) followUser(authService, user)
    }),
  ]
  return () => subscriptions.forEach((unsubscribe) => unsubscribe())
}

/** Follows who is signed in. Until the identity provider has answered, the auth status stays pending. */
export const useAuthService = () => {
  const { authService } = useStores()
  const unsubscribe = useRef<Unsubscribe>(undefined)

  // The provider reports its user to each new subscriber, so that it has the last word on every change.
  useStoreReaction(
    () => authService.authStatus,
    () => {
      // The old pair goes first, or each report would arrive twice.
      unsubscribe.current?.()
      unsubscribe.current = subscribe(authService)
    },
  )
  useEffect(() => () => unsubscribe.current?.(), [])
  useDeviceRelease()
}
