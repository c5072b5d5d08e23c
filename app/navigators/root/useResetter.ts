import { useEffect, useRef } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"

const nobody = { showMainStack: false, isSignedIn: false }

/**
 * Clears the stores once whenever a student leaves: when the tabs go, and also when somebody signs out who
 * never got as far as the tabs, so that the next student does not meet the last one's account.
 */
export const useResetter = () => {
  const { authService, showMainStack, signOutReset } = useStores()
  const { isSignedIn } = authService
  const previous = useRef({ showMainStack, isSignedIn })

  useEffect(() => {
    const hasLeft =
      (previous.current.showMainStack && !showMainStack) || (previous.current.isSignedIn && !isSignedIn)

    previous.current = hasLeft ? nobody : { showMainStack, isSignedIn }
    if (hasLeft) signOutReset()
  }, [showMainStack, isSignedIn])
}
