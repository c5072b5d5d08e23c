import { type DependencyList, useMemo, useState } from "react"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"

/**
 * Holds a list still while its screen is shown, so that nothing moves under the finger. It is taken anew when the
 * screen loses focus and when it is back, and when a dependency changes.
 */
export const useRefresher = <Item>(list: readonly Item[], dependencies: DependencyList) => {
  const [visit, setVisit] = useState(0)
  useNavigationEvents(["blur", "focus"], () => setVisit((count) => count + 1))
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- the list is held still, and the caller says until when
  return useMemo(() => list.slice(), [visit, ...dependencies])
}
