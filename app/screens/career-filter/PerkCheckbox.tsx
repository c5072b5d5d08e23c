import { observer } from "mobx-react-lite"
import { FormCheckbox } from "@/components/ComponentsIndex"
import { useGroupValidation } from "@/components/form/useGroupValidation"
import type { Perk } from "@/models/career-filter/PerkModel"

export const PerkCheckbox = observer(({ perk }: { perk: Perk }) => (
  <FormCheckbox
    name={`perkKeys.${perk.key}`}
    label={perk.labelWithEmoji}
    marginVertical="relatedContentMarginSm"
    hitSlop={14}
    onValueChange={useGroupValidation("perkKeys")}
  />
))
