/*
 * The pull-to-refresh control for the followed departments, which takes its spinner's state from
 * the store's request status.
 */
import type { RefreshControlProps } from "react-native"
import { observer } from "mobx-react-lite"
import { PullToRefresh } from "@/components/list/PullToRefresh"
import { useManualRefresh } from "@/components/list/useManualRefresh"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"

export const FollowingDepartmentsRefresher = observer((props: Partial<RefreshControlProps>) => {
  const { getFollowedDepartments, getFollowedDepartmentsStatus } = useStores().departmentStore
  const { refresh, isRefreshing } = useManualRefresh(() => {
    void getFollowedDepartments()
    logger.recordUserAction("pull_to_refresh_following_departments")
  }, getFollowedDepartmentsStatus)
  // The spread comes first, so a list that passes its own refreshing or onRefresh can't override
  // these two.
  return <PullToRefresh {...props} refreshing={isRefreshing} onRefresh={refresh} />
})
