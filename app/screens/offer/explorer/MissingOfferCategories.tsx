import { observer } from "mobx-react-lite"
import { NoDataView } from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** They usually come with the start. Where that failed, they are asked for again: offers are found by category. */
export const MissingOfferCategories = observer(() => {
  const { getCategories, getCategoriesStatus } = useStores()
  const { getData, status } = useData({ fetcher: getCategories, status: getCategoriesStatus })
  return (
    <NoDataView icon="tag" tx="offers.empty-state.feed" status={status} refresher={() => void getData()} />
  )
})
