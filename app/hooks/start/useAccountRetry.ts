/*
 * Tries a failed account load again in three ways: after a delay, when the sign-in status changes
 * and when the connection returns. hasFailed guards the last two and starts or clears the timer of
 * the first, so one timer at most is pending. The delay doubles with each failure and goes back to
 * the start once the user has an account or is signed out.
 */
import { useEffect, useRef } from "react"

import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import { useInternetReachable } from "@/platform/network/useInternetReachable"
import { Time } from "@/utils/Time"

import { useStoreReaction } from "./useStoreReaction"

const FIRST_DELAY = 5 * Time.SECOND
const LONGEST_DELAY = 5 * Time.MINUTE

const hasFailed = ({ authService, accountService }: RootStore) =>
  authService.isSignedIn && accountService.shouldGetAccount && accountService.status === "error"

const isSettled = ({ authService, accountService }: RootStore) =>
  accountService.hasAccount || !authService.isSignedIn

const getMissingAccount = (rootStore: RootStore) => {
  if (hasFailed(rootStore)) void rootStore.accountService.getAccount()
}

/** Without their account a signed-in user is stuck, so a failed load is tried again: less and less often. */
export const useAccountRetry = () => {
  const rootStore = useStores()
  const isReachable = useInternetReachable()
  const delay = useRef(FIRST_DELAY)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useStoreReaction(isSettled, () => {
    delay.current = FIRST_DELAY
  })
  useStoreReaction(hasFailed, (isDue, { accountService }) => {
    // Runs for a false isDue too, so a load that began some other way cancels the planned one.
    clearTimeout(timer.current)
    if (!isDue) return
    timer.current = setTimeout(() => void accountService.getAccount(), delay.current)
    // 5 seconds become 10, 20, 40, 80 and 160; 320 is cut to 5 minutes.
    delay.current = Math.min(2 * delay.current, LONGEST_DELAY)
  })
  useEffect(() => () => clearTimeout(timer.current), [])

  useStoreReaction(
    ({ authService }) => authService.authStatus,
    () => getMissingAccount(rootStore),
  )
  useEffect(() => {
    if (isReachable) getMissingAccount(rootStore)
  }, [isReachable, rootStore])
}
