/*
 * Draws one select in a form's chain of places. It lists a node's children under the field
 * `orgNodeKeys` at the given level, and hands the chosen child to the caller.
 */
import { observer } from "mobx-react-lite"
import { FormSelect } from "@/components/ComponentsIndex"
import type { ZyrNode } from "@/models/ModelsIndex"

type ZyrNodeSelectProps = { node: ZyrNode; level: number; onChoose: (child: ZyrNode, level: number) => void }

const levels = ["country", "school", "union"] as const

/** Offers the children of a node, for the form's place of study. */
export const ZyrNodeSelect = observer(({ node, level, onChoose }: ZyrNodeSelectProps) => {
  // The first child alone decides the wording for all. Another type, or no child, falls back to
  // "section".
  const kind = levels.find((type) => type === node.children[0]?.type) ?? "section"
  return (
    <FormSelect
      name={`orgNodeKeys.${level}`}
      headerTx={`picker-header-text.${kind}`}
      labelTx={`picker-label.${kind}`}
      data={node.childrenByName}
      optionExtractor={({ name, key }) => ({ label: name, resolver: key })}
      enableSearch
      disableUnselect
      onValueChange={(child) => onChoose(child as ZyrNode, level)}
    />
  )
})
