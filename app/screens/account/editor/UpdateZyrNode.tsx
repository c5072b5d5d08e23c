import { useEffect, useState } from "react"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { ZyrNodeSelects } from "@/modules/zyr-node/academics/ZyrNodeSelects"
import { useSelectZyrNodeHandler } from "./useSelectZyrNodeHandler"

/** The place of study, level by level. */
export const UpdateZyrNode = observer(() => {
  const { accountService, rootNode } = useStores()
  const workspace = accountService.account?.studentAppWorkspace
  const [selectedZyrNode, setSelectedZyrNode] = useState(workspace?.zyrNode ?? rootNode)
  const choose = useSelectZyrNodeHandler(setSelectedZyrNode)

  // Of each level the account has brought no more than the student's own node.
  useEffect(() => {
    for (const node of [rootNode, ...(workspace?.zyrNodeBranch ?? [])]) void node.getChildren()
  }, [])

  return (
    <Box gap="contentMarginMd">
      <ZyrNodeSelects
        selectedZyrNode={selectedZyrNode}
        onChoose={(node, level) => void choose(node, level)}
      />
    </Box>
  )
})
