/*
 * Opens a menu of what can be done with a company. The website and email come from its profile,
 * and empty ones add no entry to the menu.
 */
import { observer } from "mobx-react-lite"
import { IconButton } from "@/components/button/IconButton"
import { useMenu } from "@/components/menu/useMenu"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { useCompanyActions } from "./useCompanyActions"

export const CompanyCardMenuButton = observer(({ company }: { company: CompanyWithProfile }) => {
  const { websiteUrl, email } = company.profile
  const openMenu = useMenu({ items: useCompanyActions(company, { website: websiteUrl, email }) })
  return <IconButton name="ellipsis-vertical" onPress={openMenu} />
})
