/*
 * Carries the target of the reactions screen to the lists in its tabs, and has the store close
 * that target's lists at the end.
 */
import { createContext, type PropsWithChildren, useContext, useEffect, useMemo } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { AnyParamList } from "@/utils/navigation/routes"

type Target = Pick<AnyParamList["reactions"], "targetType" | "targetKey">

export const ReactionsScreenContext = createContext<Target | undefined>(undefined)

/** Tells the lists of all tabs whose reactions they show. */
export const ReactionsScreenProvider = ({ targetType, targetKey, children }: PropsWithChildren<Target>) => {
  const { reactionStore } = useStores()
  // Stays the same object while both parts do, so a mere render of the provider doesn't make the
  // lists that read it render again.
  const target = useMemo(() => ({ targetType, targetKey }), [targetType, targetKey])
  // Runs on leaving and also when targetKey changes, then with the former key.
  useEffect(() => () => reactionStore.closeLists(targetKey), [reactionStore, targetKey])
  return <ReactionsScreenContext.Provider value={target}>{children}</ReactionsScreenContext.Provider>
}

export const useReactionsTarget = () => {
  const target = useContext(ReactionsScreenContext)
  if (!target) throw new Error("A list of reactions must stand within ReactionsScreenProvider")
  return target
}
