import { observer } from "mobx-react-lite"
import { type CompanyWithProfile, isFullCompany } from "@/models/company/CompanyModel"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { useDetailRecord } from "@/utils/records/useDetailRecord"

/** Records that the student sees a company, from when its full record is there. Each company needs one of its own. */
export const CompanyViewRecords = observer(({ company }: { company: CompanyWithProfile }) => {
  const isFull = isFullCompany(company)
  useViewLogger("company_detail_modal", company.key, () => company.loggermeta, [isFull])
  useDetailRecord(company.viewRecordData, [isFull])
  return null
})
