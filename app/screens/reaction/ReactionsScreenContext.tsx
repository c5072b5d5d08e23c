import { createContext, type PropsWithChildren, useContext, useMemo } from "react"
import type { AnyParamList } from "@/utils/navigation/routes"

type Target = Pick<AnyParamList["reactions"], "targetType" | "targetKey">

export const ReactionsScreenContext = createContext<Target | undefined>(undefined)

/** Tells the lists of all tabs whose reactions they show. */
export const ReactionsScreenProvider = ({ targetType, targetKey, children }: PropsWithChildren<Target>) => {
  const target = useMemo(() => ({ targetType, targetKey }), [targetType, targetKey])
  return <ReactionsScreenContext.Provider value={target}>{children}</ReactionsScreenContext.Provider>
}

export const useReactionsTarget = () => {
  const target = useContext(ReactionsScreenContext)
  if (!target) throw new Error("A list of reactions must stand within ReactionsScreenProvider")
  return target
}
