import { reaction } from "mobx"
import { useEffect } from "react"

import { useStores, type RootStore } from "@/models/root-store/RootStoreIndex"

type Effects = { onSignedIn(rootStore: RootStore): void; onSignedOut(rootStore: RootStore): void }

/** Runs one of two effects at each change of the auth status, and none until that is known. */
export const useAuthStatusEffect = ({ onSignedIn, onSignedOut }: Effects) => {
  const rootStore = useStores()

  useEffect(
    () =>
      reaction(
        () => rootStore.authService.authStatus,
        (authStatus) => {
          if (authStatus === "UNAUTHENTICATED") onSignedOut(rootStore)
          else if (authStatus !== "PENDING") onSignedIn(rootStore)
        },
        { fireImmediately: true },
      ),
    [rootStore, onSignedIn, onSignedOut],
  )
}
