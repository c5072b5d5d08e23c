/*
 * Reloads memberships, tickets and saved activities together on a pull, and folds their three
 * statuses into the single one that useManualRefresh takes beside the callback.
 */
import type { RefreshControlProps } from "react-native"
import { observer } from "mobx-react-lite"
import { PullToRefresh } from "@/components/list/PullToRefresh"
import { useManualRefresh } from "@/components/list/useManualRefresh"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"

export const AccountScreenRefresher = observer((props: Partial<RefreshControlProps>) => {
  const { activityStore, membershipStore, ticketStore } = useStores()
  // One request under way makes the whole pending: done, pending, done gives pending. A failed one
  // counts as done below, so an error doesn't hold up the end of the refresh.
  const isPending = [
    membershipStore.getOwnedMembershipsStatus,
    ticketStore.getTicketsCurrentStatus,
    activityStore.getSavedActivitiesStatus,
  ].includes("pending")
  const { refresh, isRefreshing } = useManualRefresh(
    () => {
      void membershipStore.getOwnedMemberships()
      void ticketStore.getTicketsCurrent()
      void activityStore.getSavedActivities()
      logger.recordUserAction("pull_to_refresh_profile")
    },
    isPending ? "pending" : "done",
  )
  return <PullToRefresh {...props} refreshing={isRefreshing} onRefresh={refresh} />
})
