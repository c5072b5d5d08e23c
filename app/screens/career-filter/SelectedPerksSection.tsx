/*
 * Lists the perks ticked in the form and leads to the screen where they are picked. Ticks come
 * from the form by key, and the perk store turns them into labels with an emoji. The name
 * "perkKeys" has to be the same in the watch and in the section, as both address one form field.
 */
import { useNavigation } from "@react-navigation/native"
import { useWatch } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { SelectionSection } from "@/components/checkbox/SelectionSection"
import { translate } from "@/i18n/I18nIndex"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getTrueKeys } from "@/utils/getTrueKeys"

export const SelectedPerksSection = observer(() => {
  const navigation = useNavigation()
  const { perkCount, perksByKeys } = useStores().perkStore
  const ticks = useWatch<CareerFilterForm, "perkKeys">({ name: "perkKeys" })

  return (
    <SelectionSection
      name="perkKeys"
      titleTx="perk-select.header-text"
      emptyTx="perk-select.empty-state"
      allSelectedLabel={`🏆 ${translate("perk-select.all-selected")}`}
      selected={perksByKeys(getTrueKeys(ticks)).map(({ key, labelWithEmoji }) => ({
        key,
        label: labelWithEmoji,
      }))}
      count={perkCount}
      onViewAll={() => navigation.navigate("perkSelect")}
    />
  )
})
