import { compareStructural, reaction } from "mobx"
import { useEffect } from "react"

import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"

/**
 * Runs an effect when the component first shows, and whenever what `read` gives of the stores has changed.
 * The component itself doesn't render for it.
 */
export const useStoreReaction = <Value>(
  read: (rootStore: RootStore) => Value,
  effect: (value: Value, rootStore: RootStore) => void,
) => {
  const rootStore = useStores()
  const latest = useSyncedRef({ read, effect })

  useEffect(
    () =>
      reaction(
        () => latest.current.read(rootStore),
        (value) => latest.current.effect(value, rootStore),
        {
          fireImmediately: true,
          equals: compareStructural,
          // After the action that made the change, so that the effect's own actions are logged as such.
          scheduler: (run) => queueMicrotask(run),
        },
      ),
    [rootStore, latest],
  )
}
