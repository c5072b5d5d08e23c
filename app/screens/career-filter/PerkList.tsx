/*
 * Lists the perks as checkboxes below a select-all field. Rows and keys both come from the perk
 * store, so there is no constant list of keys to keep up to date here.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { List } from "@/components/ComponentsIndex"
import { CheckboxGap } from "@/components/checkbox/CheckboxGap"
import { SelectAllField } from "@/components/checkbox/SelectAllField"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"
import { PerkCheckbox } from "./PerkCheckbox"

export const PerkList = observer(() => {
  const { perkKeys, perkList } = useStores().perkStore
  // The inset is added to the bottom padding, which takes precedence over the general padding on
  // that side.
  const { bottom } = useSafeAreaInsets()
  return (
    <List
      data={perkList}
      renderItem={({ item }) => <PerkCheckbox perk={item} />}
      ListHeaderComponent={<SelectAllField name="perkKeys" fieldNames={perkKeys} />}
      ItemSeparatorComponent={CheckboxGap}
      contentContainerStyle={{
        padding: spacing.screenPadding,
        paddingBottom: spacing.containerPaddingMd + bottom,
      }}
    />
  )
})
