/*
 * Gives a list pull-to-refresh for the followed companies: a pull starts the load and logs the
 * action at once, without waiting for the result.
 */
import type { RefreshControlProps } from "react-native"
import { observer } from "mobx-react-lite"
import { PullToRefresh } from "@/components/list/PullToRefresh"
import { useManualRefresh } from "@/components/list/useManualRefresh"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"

export const FollowingCompaniesRefresher = observer((props: Partial<RefreshControlProps>) => {
  const { getFollowedCompanies, getFollowedCompaniesStatus } = useStores().companyStore
  const { refresh, isRefreshing } = useManualRefresh(() => {
    void getFollowedCompanies()
    logger.recordUserAction("pull_to_refresh_following_companies")
  }, getFollowedCompaniesStatus)
  // The props from outside are spread first, so that they can't replace the refreshing state and
  // handler set here.
  return <PullToRefresh {...props} refreshing={isRefreshing} onRefresh={refresh} />
})
