/*
 * A checkbox for one subject area, kept by its key under `subjectAreas`; changes go to the handler
 * from `useGroupValidation`.
 */
import { FormCheckbox } from "@/components/ComponentsIndex"
import { useGroupValidation } from "@/components/form/useGroupValidation"
import type { SubjectArea } from "@/models/ModelsIndex"

export const SubjectAreaCheckbox = ({ subjectArea }: { subjectArea: SubjectArea }) => (
  <FormCheckbox
    name={`subjectAreas.${subjectArea.key}`}
    label={subjectArea.name}
    hitSlop={12}
    onValueChange={useGroupValidation("subjectAreas")}
  />
)
