/*
 * Offers one checkbox for each entry of WORK_MODELS, in that order, with the entry itself as the
 * field's name under "workModels".
 */
import { CheckboxGroup } from "@/components/ComponentsIndex"
import { getWorkModelLabel } from "@/models/career-filter/getWorkModelLabel"
import { WORK_MODELS } from "@/services/api/career-filter/workModels"

export const WorkModelGroup = () => (
  <CheckboxGroup
    name="workModels"
    titleTx="career.filter.on-sight-or-remote:section-title"
    fields={WORK_MODELS.map((name) => ({ name, label: getWorkModelLabel(name) }))}
  />
)
