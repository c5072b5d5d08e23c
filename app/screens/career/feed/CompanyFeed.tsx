/*
 * Binds the company feed in the store to the shared career list, with its rows, count label, first
 * fetch, pull to refresh and empty state. One status drives both the list and the label above it.
 * Visibility is taken out of the props and goes to the viewability hook, which records again at a
 * return from the map; the scroll reports pass on to the list untouched.
 */
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CareerFeed } from "./CareerFeed"
import type { CareerFeedProps } from "./CareerFeedProps"
import { CompanyFeedRow, getCompanyFeedItemType } from "./CompanyFeedRow"
import { CountLabel } from "./CountLabel"
import { useCompanyFeedViewability } from "./useCompanyFeedViewability"

export const CompanyFeed = observer(({ isVisible, ...rest }: CareerFeedProps) => {
  const { companyStore } = useStores()
  const { companyFeed, feedCompanyCountLabel, getCompanyFeed, getCompanyFeedStatus } = companyStore
  const context = useRecordContext() ?? ""
  useNavigationEvents("blur", companyStore.hideConnectTooltip, [companyStore])

  const refresh = () => {
    // The second argument sets a pull to refresh apart from the list's own fetch, which passes the
    // context alone.
    void getCompanyFeed(context, true)
    logger.recordUserAction("pull_to_refresh_company_search")
  }
  return (
    <CareerFeed
      data={companyFeed}
      status={getCompanyFeedStatus}
      renderItem={({ item }) => <CompanyFeedRow item={item} />}
      getItemType={getCompanyFeedItemType}
      countLabel={
        <CountLabel
          tx="career.company-list.count-label"
          count={feedCompanyCountLabel}
          status={getCompanyFeedStatus}
        />
      }
      dataFetcher={() => getCompanyFeed(context)}
      refresher={refresh}
      emptyState={{ icon: "building-office-2", tx: "career.company-list.placeholder" }}
      onViewableItemsChanged={useCompanyFeedViewability(isVisible)}
      {...rest}
    />
  )
})
