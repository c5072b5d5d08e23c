import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"

import { useData } from "./useData"

/** The user's tickets of an activity, fresh enough to be shown at the door. */
export const useTicketsByActivity = (activityKey: string) => {
  const { getTicketsByActivity, ticketsByActivityKey, getTicketsByActivityStatus } = useStores().ticketStore
  const { data, loading, status, getData } = useData({
    fetcher: getTicketsByActivity,
    dataKeys: activityKey,
    getter: ticketsByActivityKey,
    status: getTicketsByActivityStatus,
    refreshOnFocusInterval: 0,
    refreshInterval: 30 * Time.SECOND,
  })
  return { tickets: data, loading, getTicketsByActivityStatus: status, getData }
}
