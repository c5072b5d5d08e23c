/*
 * Ties the company sheet to the stores. A selected company with a profile mounts the sheet, and
 * clearing the selection unmounts it, so the forwarded ref is empty while nothing is shown.
 */
import { forwardRef } from "react"
import { observer } from "mobx-react-lite"
import { isCompanyWithProfile } from "@/models/company/CompanyModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { MapSheetMethods } from "../../map-sheet/MapSheet"
import { CompanyProfileModal } from "./CompanyProfileModal"

const CompanyProfileModalWrapperBase = forwardRef<MapSheetMethods>((_, ref) => {
  const { companyStore, uiStore } = useStores()
  const { selectedCompany } = companyStore
  if (!isCompanyWithProfile(selectedCompany)) return null
  return (
    <CompanyProfileModal
      ref={ref}
      company={selectedCompany}
      willDismiss={uiStore.companySheetWillDismiss}
      onWillDismiss={() => uiStore.setCompanySheetWillDismiss(true)}
      onDismiss={() => {
        companyStore.setSelectedCompany(undefined)
        // The flag was raised when the sheet began to close. Left up, it would tell the next sheet
        // that it is already closing.
        uiStore.setCompanySheetWillDismiss(false)
      }}
    />
  )
})
CompanyProfileModalWrapperBase.displayName = "CompanyProfileModalWrapper"

/** Shows the company that was pressed on the map. */
export const CompanyProfileModalWrapper = observer(CompanyProfileModalWrapperBase)
