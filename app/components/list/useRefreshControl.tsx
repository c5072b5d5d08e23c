import type { OperationStatus } from "@/models/helpers/status"
import { PullToRefresh } from "./PullToRefresh"
import { useManualRefresh } from "./useManualRefresh"

/** The pull-to-refresh control of a scroll view; none without a refresher and the status of what it does. */
export const useRefreshControl = (
  refresher?: () => void,
  status?: OperationStatus,
  progressViewOffset?: number,
) => {
  const { refresh, isRefreshing } = useManualRefresh(refresher, status)
  if (!refresher || !status) return undefined
  return (
    <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} progressViewOffset={progressViewOffset} />
  )
}
