import { observer } from "mobx-react-lite"
import { NON_STUDENT_ZYR_NODE_KEYS, type ZyrNode } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { ZyrNodeSelect } from "./ZyrNodeSelect"

type ZyrNodeSelectsProps = { selectedZyrNode: ZyrNode; onChoose: (child: ZyrNode, level: number) => void }

/** A select for each level of the tree, from the root down to the selected node. */
export const ZyrNodeSelects = observer(({ selectedZyrNode, onChoose }: ZyrNodeSelectsProps) => {
  const { rootNode } = useStores()
  const chain = selectedZyrNode.isRoot ? [rootNode] : [rootNode, ...selectedZyrNode.branch, selectedZyrNode]

  return chain.map(
    (node, level) =>
      node.hasChildren &&
      !NON_STUDENT_ZYR_NODE_KEYS.includes(node.key) && (
        <ZyrNodeSelect key={node.key} {...{ node, level, onChoose }} />
      ),
  )
})
