/*
 * Lets the student choose a node of the tree level by level. The form's `orgNodeKeys` hold the
 * chosen keys, while `selectedZyrNode` holds the node that was reached; `choose` updates both. If
 * the next level isn't there, a load failure with a retry is shown below the selects.
 */
import { useEffect, useState } from "react"
import { useFormContext, useWatch } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Box, LoadFailure } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"
import { getNodeKeys } from "@/modules/zyr-node/academics/getNodeKeys"
import { ZyrNodeSelects } from "@/modules/zyr-node/academics/ZyrNodeSelects"
import { useEvent } from "@/utils/useEvent"
import { useSelectZyrNodeHandler } from "./useSelectZyrNodeHandler"

/** The place of study, level by level. */
export const UpdateZyrNode = observer(() => {
  const { accountService, rootNode } = useStores()
  const workspace = accountService.account?.studentAppWorkspace
  const { getValues } = useFormContext<UserProfileFields>()
  // Starts from the deepest key that is filled in: of "a", "b" and an empty one, that is "b".
  // Without a key, or with one the tree doesn't know, it starts at the root.
  const [selectedZyrNode, setSelectedZyrNode] = useState(
    () => rootNode.descendantByKey(getNodeKeys(getValues("orgNodeKeys")).filter(Boolean).at(-1)) ?? rootNode,
  )
  const choose = useSelectZyrNodeHandler(setSelectedZyrNode)

  const choice = useWatch<UserProfileFields, "orgNodeKeys">({ name: "orgNodeKeys" })
  // An empty last key means that a further level is still to be chosen, but a node without
  // children has nothing to offer for it.
  const isLevelMissing = !choice.at(-1) && !selectedZyrNode.hasChildren

  // Of each level the account has brought no more than the student's own node.
  const loadLevels = useEvent(() => {
    // Without a workspace only the root's children are loaded. The loads run side by side, and
    // none is awaited.
    for (const node of [rootNode, ...(workspace?.zyrNodeBranch ?? [])]) void node.getChildren()
  })
  useEffect(() => loadLevels(), [loadLevels])

  return (
    <Box gap="contentMarginMd">
      <ZyrNodeSelects
        selectedZyrNode={selectedZyrNode}
        onChoose={(node, level) => void choose(node, level)}
      />
      {isLevelMissing && (
        <LoadFailure
          status={selectedZyrNode.getChildrenStatus}
          retry={() => void choose(selectedZyrNode, selectedZyrNode.branch.length)}
        />
      )}
    </Box>
  )
})
