/*
 * Shows the first of a company's jobs on its page, with a link to the full list when there are
 * more than fit here. Jobs are looked up by the company's key, so the section needs no full
 * record.
 */
import { observer } from "mobx-react-lite"
import { DetailGroup } from "@/components/ComponentsIndex"
import { useCompanyJobs } from "@/hooks/data/DataHooksIndex"
import type { Company } from "@/models/company/CompanyModel"
import { COMPANY_DETAIL_JOB_MAX_DISPLAY_COUNT } from "@/models/job/JobStoreModel"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CompanyProfileDetailJobCard } from "./CompanyProfileDetailJobCard"

export const CompanyJobs = observer(({ company }: { company: Company }) => {
  const push = usePush()
  const context = useRecordContext()
  const { companyJobs } = useCompanyJobs(company.key)
  // Counts every job found, not just those shown, as both the link and the record below need the
  // total.
  const count = companyJobs.length

  const viewAll = () => {
    push("jobs", { companyKey: company.key, recordContext: "comp" })
    void company.record({
      action: "opn",
      element: "sctn",
      target: "jobs",
      metadata: { job_count: count },
      context,
    })
  }
  // If the maximum were 3, four jobs would give three cards and the link, and three jobs no link.
  // The first card has nothing above it to be separated from, so it goes without a separator.
  return (
    <DetailGroup
      titleTx="career.company-profile.section-title.currently-recruiting"
      RightElement={count > COMPANY_DETAIL_JOB_MAX_DISPLAY_COUNT && <DetailGroup.ViewAll onPress={viewAll} />}
      paddingTop="containerPaddingMd"
      gap="relatedContentMarginLg"
      recordContext={["jobs", "sctn"]}
    >
      {companyJobs.slice(0, COMPANY_DETAIL_JOB_MAX_DISPLAY_COUNT).map((job, index) => (
        <CompanyProfileDetailJobCard key={job.key} job={job} removeSeparator={index === 0} />
      ))}
    </DetailGroup>
  )
})
