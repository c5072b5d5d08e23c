import { useEffect, useState } from "react"
import { retried } from "@/utils/retried"
import type { RootStore } from "./RootStore"

/** Creates the root store when its component first shows. The stores' code is loaded only then. */
export const useRootStore = () => {
  const [rootStore, setRootStore] = useState<RootStore>()

  useEffect(() => {
    let isMounted = true
    const create = async () => {
      const { setupRootStore } = await retried(() => import("./setupRootStore"))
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
