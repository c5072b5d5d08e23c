/*
 * Ties one industry to the form by a dotted path: a key "x" would give the field industries.x.
 */
import { FormCheckbox } from "@/components/ComponentsIndex"
import { useGroupValidation } from "@/components/form/useGroupValidation"
import type { Industry } from "@/models/career-filter/IndustryModel"

export const IndustryCheckbox = ({ industry }: { industry: Industry }) => (
  <FormCheckbox
    name={`industries.${industry.key}`}
    label={industry.name}
    hitSlop={12}
    onValueChange={useGroupValidation("industries")}
  />
)
