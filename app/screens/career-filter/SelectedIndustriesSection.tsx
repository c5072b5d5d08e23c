/*
 * Lists the industries ticked in the form and leads to the screen where they are picked. The form
 * holds only ticks by key, so the names are looked up in the industry store on each render. The
 * section is drawn again when either the ticks or the store's industries change.
 */
import { useNavigation } from "@react-navigation/native"
import { useWatch } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { SelectionSection } from "@/components/checkbox/SelectionSection"
import { translate } from "@/i18n/I18nIndex"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getTrueKeys } from "@/utils/getTrueKeys"

export const SelectedIndustriesSection = observer(() => {
  const navigation = useNavigation()
  const { industriesByKeys, industryCount } = useStores().industryStore
  // Holds unticked keys too, which is why getTrueKeys comes before the lookup.
  const ticks = useWatch<CareerFilterForm, "industries">({ name: "industries" })

  return (
    <SelectionSection
      name="industries"
      titleTx="industry-select.header-text"
      emptyTx="industry-select.empty-state"
      allSelectedLabel={translate("industry-select.all-selected")}
      selected={industriesByKeys(getTrueKeys(ticks)).map(({ key, name }) => ({ key, label: name }))}
      count={industryCount}
      onViewAll={() => navigation.navigate("industrySelect")}
    />
  )
})
