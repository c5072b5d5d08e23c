/*
 * Shortens the form's keys to the chosen level, then loads the node's children to learn whether
 * another level follows. An empty key at the end stands for a choice still to be made.
 */
import { useRef } from "react"
import { useFormContext, useFormState } from "react-hook-form"
import { NON_STUDENT_ZYR_NODE_KEYS, type ZyrNode } from "@/models/ModelsIndex"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"
import { getNodeKeys } from "@/modules/zyr-node/academics/getNodeKeys"

/** Takes a node as the place of study at its level. Whatever lies below it has to be chosen anew. */
export const useSelectZyrNodeHandler = (setSelectedZyrNode: (node: ZyrNode) => void) => {
  const { getValues, setValue } = useFormContext<UserProfileFields>()
  const { isSubmitted } = useFormState()
  const latestNode = useRef<ZyrNode>(undefined)

  return async (node: ZyrNode, level: number) => {
    latestNode.current = node
    // With keys a, b, c and level 1, a and b stay. The node's own key isn't added here, so it has
    // to be in the form already.
    const keys = getNodeKeys(getValues("orgNodeKeys")).slice(0, level + 1)
    const setKeys = (isEnd: boolean) =>
      setValue("orgNodeKeys", isEnd ? keys : [...keys, ""], { shouldValidate: isSubmitted })

    const isNoStudent = NON_STUDENT_ZYR_NODE_KEYS.includes(node.key)
    setKeys(isNoStudent)
    setSelectedZyrNode(node)
    await node.getChildren()
    // If another node was chosen during the load, this older answer must not overwrite its keys.
    if (latestNode.current === node) setKeys(isNoStudent || node.isLeaf)
  }
}
