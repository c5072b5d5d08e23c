import { useMemo } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

/** A node that is in the tree already. */
export const useZyrNode = (zyrNodeKey: string | undefined) => {
  const { rootNode } = useStores()
  const zyrNode = useMemo(() => rootNode.descendantByKey(zyrNodeKey), [rootNode, zyrNodeKey])
  return { zyrNode }
}
