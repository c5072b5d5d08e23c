import { useEffect, useState } from "react"
import type { RootStore } from "./RootStore"

/** Creates the root store when its component first shows. The stores' code is loaded only then. */
export const useRootStore = () => {
  const [rootStore, setRootStore] = useState<RootStore>()

  useEffect(() => {
    let isMounted = true
    const create = async () => {
      const { setupRootStore } = await import("./setupRootStore")
      const store = await setupRootStore()
      if (isMounted) setRootStore(store)
    }
    void create()

    return () => {
      isMounted = false
    }
  }, [])

  return rootStore
}
