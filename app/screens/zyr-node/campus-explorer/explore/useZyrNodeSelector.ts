import { useCallback } from "react"
import { useFocusEffect } from "@react-navigation/native"
import type { ZyrNode } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** The breadcrumbs follow the screen in view, however the student came to it. */
export const useZyrNodeSelector = (zyrNode: ZyrNode | null | undefined) => {
  const { setSelectedExplorerZyrNode } = useStores().uiStore
  useFocusEffect(
    useCallback(() => {
      if (zyrNode) setSelectedExplorerZyrNode(zyrNode)
    }, [zyrNode, setSelectedExplorerZyrNode]),
  )
}
