/*
 * Draws one company of the feed and pushes its profile on a press. The push is handed over as a
 * callback, since useOpenCareerItem runs it only for students with subject areas, yet records
 * every press.
 */
import { observer } from "mobx-react-lite"
import { CompanyCard } from "@/components/ComponentsIndex"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { useOpenCareerItem } from "./useOpenCareerItem"

export const CompanyFeedCard = observer(({ company }: { company: CompanyWithProfile }) => {
  const open = useOpenCareerItem(company, "comp_feed")
  return (
    <CompanyCard
      company={company}
      removeSeparator
      onPress={() =>
        open((push) =>
          push("companyProfile", { companyKey: company.key, companyProfileKey: company.profile.key }),
        )
      }
    />
  )
})
