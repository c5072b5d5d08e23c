/*
 * Shows the selects down to the selected node and, while the next level is missing, the state of
 * its load. A choice goes to the form as well as to the onboarding store, whose new
 * `selectedZyrNode` then renders this again.
 */
import { observer } from "mobx-react-lite"
import { useFormContext } from "react-hook-form"
import { NoDataView } from "@/components/ComponentsIndex"
import type { ZyrNode } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { ZyrNodeChoice } from "@/modules/zyr-node/academics/ZyrNodeChoice"
import { ZyrNodeSelects } from "@/modules/zyr-node/academics/ZyrNodeSelects"

/** Leads down the tree to the place of study. */
export const ZyrNodeSelectors = observer(() => {
  const { onboardingStore } = useStores()
  const { selectedZyrNode, reachedEndNode } = onboardingStore
  const { getValues, setValue } = useFormContext<{ orgNodeKeys: ZyrNodeChoice[] }>()
  // Without children and short of the end, the next level is still to come, so its load status and
  // a retry take its place.
  const isWaiting = !selectedZyrNode.hasChildren && !reachedEndNode

  const choose = (child: ZyrNode, level: number) => {
    // Drops the entries below the changed level, which hang under another parent: at level 0 just
    // the first entry stays.
    setValue("orgNodeKeys", getValues("orgNodeKeys").slice(0, level + 1))
    onboardingStore.selectZyrNode(child)
    void child.getChildren()
  }
  return (
    <>
      <ZyrNodeSelects selectedZyrNode={selectedZyrNode} onChoose={choose} />
      {isWaiting && (
        <NoDataView status={selectedZyrNode.getChildrenStatus} refresher={selectedZyrNode.getChildren} />
      )}
    </>
  )
})
