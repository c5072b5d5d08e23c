/*
 * Offers a checkbox for each employment type. The labels are translated while rendering, so they
 * aren't fixed when the module loads.
 */
import { CheckboxGroup } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"

export const EmploymentTypeGroup = () => (
  <CheckboxGroup
    name="employmentTypes"
    titleTx="career.filter.employment-type:section-title"
    fields={EMPLOYMENT_TYPES.map((name) => ({ name, label: translate(`career.employment-types.${name}`) }))}
  />
)
