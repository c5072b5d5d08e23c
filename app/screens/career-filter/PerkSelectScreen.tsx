/*
 * Shows the perk list, or a placeholder when the store reports no perks, in which case the
 * select-all field isn't rendered either.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { PerkList } from "./PerkList"

/** Ticks perks in the form of the career filter. */
export const PerkSelectScreen = observer(() => {
  const { hasPerks } = useStores().perkStore
  return (
    <Screen>
      <DetailHeader modal removeBorder headerTx="perk-select.header-text" />
      {hasPerks ? <PerkList /> : <NoDataView icon="trophy" />}
    </Screen>
  )
})
