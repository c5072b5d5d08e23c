/*
 * Shows the labels of the current filter and whether it has selections, redrawn when the store's
 * filter changes. Opening it pushes the filter stack at its first named screen, offersFilter, and
 * records the press with the surrounding context.
 */
import { observer } from "mobx-react-lite"
import { FilterBar } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"

export const OffersFilterBar = observer(() => {
  const { hasSelections, dirtyFieldLabels } = useStores().offerStore.filter
  const context = useRecordContext()
  const push = usePush()

  const open = () => {
    push("offersFilterStack", { screen: "offersFilter" })
    void logger.record({ element: "btn_icn", action: "opn", target: "offr_fltr", context })
  }
  return <FilterBar labels={dirtyFieldLabels} isFiltering={hasSelections} onOpen={open} />
})
