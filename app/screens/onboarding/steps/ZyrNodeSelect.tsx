/*
 * Shows a select for one level of the organisation tree, filled with the children of `node`.
 * Choosing a child cuts the form's path off below this level, selects the child in the onboarding
 * store and fetches its children for the next level.
 */
import { observer } from "mobx-react-lite"
import { useFormContext } from "react-hook-form"
import { FormSelect } from "@/components/ComponentsIndex"
import type { ZyrNode } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

type ZyrNodeSelectProps = { node: ZyrNode; level: number }

const levels = ["country", "school", "union"] as const

/** Offers the children of a node. */
export const ZyrNodeSelect = observer(({ node, level }: ZyrNodeSelectProps) => {
  const { onboardingStore } = useStores()
  const { getValues, setValue } = useFormContext<{ orgNodeKeys: ZyrNode[] }>()
  // The type of the first child stands for all of them. Types outside `levels`, and a node without
  // children, fall back to the texts for a section.
  const kind = levels.find((type) => type === node.children[0]?.type) ?? "section"

  const choose = (child: ZyrNode) => {
    // Deeper choices belonged to the former branch. At level 1, a path of four entries keeps its
    // first two.
    setValue("orgNodeKeys", getValues("orgNodeKeys").slice(0, level + 1))
    onboardingStore.selectZyrNode(child)
    void child.getChildren()
  }
  return (
    <FormSelect
      name={`orgNodeKeys.${level}`}
      headerTx={`picker-header-text.${kind}`}
      labelTx={`picker-label.${kind}`}
      data={node.childrenByName}
      optionExtractor={({ name, key }) => ({ label: name, resolver: key })}
      enableSearch
      disableUnselect
      onValueChange={(child) => choose(child as ZyrNode)}
    />
  )
})
