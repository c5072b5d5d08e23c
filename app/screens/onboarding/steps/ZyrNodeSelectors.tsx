import { observer } from "mobx-react-lite"
import { NoDataView } from "@/components/ComponentsIndex"
import { NON_STUDENT_ZYR_NODE_KEYS } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { ZyrNodeSelect } from "./ZyrNodeSelect"

/** A select for each level of the tree, down to the node chosen last. */
export const ZyrNodeSelectors = observer(() => {
  const { onboardingStore, rootNode } = useStores()
  const { selectedZyrNode, reachedEndNode } = onboardingStore
  const chain = selectedZyrNode.isRoot ? [rootNode] : [rootNode, ...selectedZyrNode.branch, selectedZyrNode]
  const isWaiting = !selectedZyrNode.hasChildren && !reachedEndNode

  return (
    <>
      {chain.map(
        (node, level) =>
          node.hasChildren &&
          !NON_STUDENT_ZYR_NODE_KEYS.includes(node.key) && (
            <ZyrNodeSelect key={node.key} node={node} level={level} />
          ),
      )}
      {isWaiting && (
        <NoDataView status={selectedZyrNode.getChildrenStatus} refresher={selectedZyrNode.getChildren} />
      )}
    </>
  )
})
