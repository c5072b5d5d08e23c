import type { ZyrNode } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { ZyrNodeDetail } from "@/modules/ModulesIndex"
import { useZyrNodeSelector } from "./useZyrNodeSelector"

/** A screen of the walk. The breadcrumbs above the stack tell where it stands. */
export const ExplorerNode = ({ zyrNode }: { zyrNode: ZyrNode | null | undefined }) => {
  const { setSelectedExplorerZyrNode } = useStores().uiStore
  useZyrNodeSelector(zyrNode)
  return (
    zyrNode && (
      <ZyrNodeDetail
        zyrNode={zyrNode}
        hideBreadcrumbs
        onZyrNodePress={setSelectedExplorerZyrNode}
        backgroundColor="background"
      />
    )
  )
}
