/*
 * Chooses what the page of a company shows, from the keys in its route and what has been loaded so
 * far. A scanned code comes first: until it proves active, its status takes the place of the
 * company. After that the choice is between the page without a profile, the full profile and a
 * placeholder.
 */
import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useCompany, useCompanyQr } from "@/hooks/data/DataHooksIndex"
import { isFullCompany } from "@/models/company/CompanyModel"
import { Time } from "@/utils/Time"
import type { AnyParamList } from "@/utils/navigation/routes"
import { CompanyDetailScreenContent } from "./CompanyDetailScreenContent"
import { CompanyProfileDetailScreenContent } from "./CompanyProfileDetailScreenContent"
import { CompanyQrStatus } from "./CompanyQrStatus"

const refreshing = { refreshInterval: Time.MINUTE, refreshOnFocusInterval: 30 * Time.SECOND }

type CompanyDetailScreenProps = { route: { params: AnyParamList["companyProfile"] } }

export const CompanyDetailScreen = observer(({ route }: CompanyDetailScreenProps) => {
  const { companyKey, companyProfileKey, companyQrKey } = route.params
  const { company, getCompany, getCompanyStatus } = useCompany(companyKey, companyProfileKey, refreshing)
  // Called without a code too, as hooks must run in the same order on each render; the answer
  // counts only when the route has a companyQrKey.
  const { isActive } = useCompanyQr(companyKey, companyQrKey)
  /** Kept here, as the profile gives way to each check that fails. */
  const answeredQrKeys = useRef(new Set<string>())

  // Called as a plain function, not drawn as a component: a component defined in here would be a
  // new type on each render, and its whole content would be mounted anew.
  const drawContent = () => {
    if (companyQrKey && isActive !== true) return <CompanyQrStatus isActive={isActive} />
    if (company && !company.profile) return <CompanyDetailScreenContent company={company} />
    if (isFullCompany(company))
      return (
        <CompanyProfileDetailScreenContent
          company={company}
          companyQrKey={companyQrKey}
          answeredQrKeys={answeredQrKeys}
        />
      )
    // Reached without a company, or with one whose profile isFullCompany turns down. Trying again
    // is offered only after an error.
    return (
      <>
        <DetailHeader removeBorder />
        <NoDataView
          icon="building-office-2"
          tx="career.company-profile.placeholder"
          status={getCompanyStatus}
          refresher={getCompanyStatus === "error" ? () => void getCompany() : undefined}
        />
      </>
    )
  }
  return <Screen>{drawContent()}</Screen>
})
