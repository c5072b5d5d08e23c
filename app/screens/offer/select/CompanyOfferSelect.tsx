/*
 * Lets the user pick one of a company's offers. The company and its offers are requested
 * separately, while the header reads the company from the store, so it can appear as soon as
 * either request has brought it. List and press handling are left to OfferSelect.
 */
import { observer } from "mobx-react-lite"
import { useCompany, useCompanyOffers } from "@/hooks/data/DataHooksIndex"
import type { Company } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useViewRecord } from "@/utils/records/useViewRecord"
import { OfferSelect } from "./OfferSelect"
import { OfferSelectHeader } from "./OfferSelectHeader"

const CompanyHeader = observer(({ company }: { company: Company }) => {
  const push = usePush()
  const context = useRecordContext()
  const { key: companyKey, name, logo, profile, recordData } = company
  // The spread comes last, so a field in recordData would replace an element or target of the same
  // name.
  useViewRecord({ element: "offr_slct", target: "comp", ...recordData })

  const open = () => {
    // The profile may be absent; the key is then undefined and the screen opens with companyKey
    // alone.
    push("companyProfile", { companyKey, companyProfileKey: profile?.key })
    void company.record({ element: "lst_hdr", action: "opn", context })
  }
  return <OfferSelectHeader name={name} avatar={{ source: logo.get("lg") }} onPress={open} />
})
CompanyHeader.displayName = "CompanyOfferSelectHeader"

export const CompanyOfferSelect = observer(({ companyKey }: { companyKey: string }) => {
  useCompany(companyKey)
  // The offers bring it too, and often first.
  const company = useStores().companyStore.companyByKey(companyKey)
  const { companyOffers, getOffers, status } = useCompanyOffers(companyKey)
  return (
    <OfferSelect
      offers={companyOffers}
      getOffers={getOffers}
      status={status}
      header={company ? <CompanyHeader company={company} /> : undefined}
    />
  )
})
