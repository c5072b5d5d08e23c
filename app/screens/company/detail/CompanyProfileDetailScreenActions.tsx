/*
 * Builds the header actions from the company on the screen, adding its website and email address;
 * either is undefined when the contact details lack it.
 */
import { observer } from "mobx-react-lite"
import { CoverImageHeaderActions, useCompanyActions } from "@/components/ComponentsIndex"
import { useScreenCompany } from "@/modules/ModulesIndex"

export const CompanyProfileDetailScreenActions = observer(() => {
  const company = useScreenCompany()
  const { website, email } = company.details?.contactDetails ?? {}
  const items = useCompanyActions(company, { website: website?.url, email: email?.address })
  return <CoverImageHeaderActions actions={{ items }} />
})
