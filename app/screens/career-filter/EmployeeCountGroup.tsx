/*
 * Offers a checkbox for each employee count, with the name itself as the label, untranslated.
 */
import { CheckboxGroup } from "@/components/ComponentsIndex"
import { EMPLOYEE_COUNTS } from "@/services/api/career-filter/employeeCounts"

export const EmployeeCountGroup = () => (
  <CheckboxGroup
    name="employeeCounts"
    titleTx="career.filter.number-of-employees:section-title"
    fields={EMPLOYEE_COUNTS.map((name) => ({ name, label: name }))}
  />
)
