import { observer } from "mobx-react-lite"
import { useCompany, useCompanyOffers } from "@/hooks/data/DataHooksIndex"
import type { Company } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useViewRecord } from "@/utils/records/useViewRecord"
import { OfferSelect } from "./OfferSelect"
import { OfferSelectHeader } from "./OfferSelectHeader"

const CompanyHeader = observer(({ company }: { company: Company }) => {
  const push = usePush()
  const context = useRecordContext()
  const { key: companyKey, name, logo, profile, recordData } = company
  useViewRecord({ element: "offr_slct", target: "comp", ...recordData })

  const open = () => {
    push("companyProfile", { companyKey, companyProfileKey: profile?.key })
    void company.record({ element: "lst_hdr", action: "opn", context })
  }
  return <OfferSelectHeader name={name} avatar={{ source: logo.get("lg") }} onPress={open} />
})
CompanyHeader.displayName = "CompanyOfferSelectHeader"

/** Nothing until there is something to choose from. */
export const CompanyOfferSelect = observer(({ companyKey }: { companyKey: string }) => {
  const { company } = useCompany(companyKey)
  const { companyOffers } = useCompanyOffers(companyKey)
  if (!company || companyOffers.length === 0) return null
  return <OfferSelect offers={companyOffers} header={<CompanyHeader company={company} />} />
})
