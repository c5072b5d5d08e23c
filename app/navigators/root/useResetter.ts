import { useEffect, useRef } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"

const nobody = { showMainStack: false, isSignedIn: false, userId: undefined }

/**
 * Clears the stores once whenever a student leaves: when the tabs go, and also when somebody signs out who
 * never got as far as the tabs, so that the next student does not meet the last one's account.
 */
export const useResetter = () => {
  const { authService, showMainStack, signOutReset } = useStores()
  const { isSignedIn, userId } = authService
  const previous = useRef<{ showMainStack: boolean; isSignedIn: boolean; userId?: string }>({
    showMainStack,
    isSignedIn,
    userId,
  })

  useEffect(() => {
    const { current } = previous
    // Where another student has come in between, the stores are theirs already.
    const isReplaced = isSignedIn && current.isSignedIn && current.userId !== userId
    const hasLeft =
      !isReplaced && ((current.showMainStack && !showMainStack) || (current.isSignedIn && !isSignedIn))

    previous.current = hasLeft ? nobody : { showMainStack, isSignedIn, userId }
    if (hasLeft) signOutReset()
  }, [showMainStack, isSignedIn, userId, signOutReset])
}
