import { observer } from "mobx-react-lite"
import type { Company } from "@/models/company/CompanyModel"
import { DetailsSection } from "@/modules/details/DetailsSection"

/** How to reach a company, what it does and how large it is. */
export const CompanyContact = observer(({ company }: { company: Company }) => {
  const { details, industry, employeeCount, recordData } = company
  return (
    <DetailsSection
      contactDetails={details?.contactDetails}
      trailingItems={[
        industry ? { icon: "building-storefront", title: industry.name } : null,
        { icon: "users", title: employeeCount },
      ]}
      recordData={recordData}
    />
  )
})
