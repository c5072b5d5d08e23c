import { useFocusEffect } from "@react-navigation/native"
import { when } from "mobx"
import { useCallback, useState } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Calls back once a ticket, while its code is up, has opened the door, gone to somebody else or been refunded. */
export const useSpentTicket = (ticketKey: string, onSpent: () => void) => {
  const { ticketStore } = useStores()
  const latestOnSpent = useSyncedRef(onSpent)
  const getStatus = useCallback(
    () => ticketStore.tickets.find(({ key }) => key === ticketKey)?.status,
    [ticketStore, ticketKey],
  )
  // The code of a consumed ticket can be opened as well.
  const [openedStatus] = useState(getStatus)

  useFocusEffect(
    useCallback(
      () =>
        when(
          () => {
            const status = getStatus()
            return status !== openedStatus && status !== "consumable" && status !== "expired"
          },
          () => latestOnSpent.current(),
        ),
      [getStatus, openedStatus, latestOnSpent],
    ),
  )
}
