/*
 * Hands the first ticket of an activity to the ticket store as the one in transfer. The children
 * are drawn from the start, before the ticket has loaded.
 */
import { type PropsWithChildren, useEffect, useRef } from "react"
import { observer } from "mobx-react-lite"
import { useTicketsByActivity } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Puts a ticket in transfer for the screen within. */
export const TransferTicketContainer = observer(
  ({ activityKey, children }: PropsWithChildren<{ activityKey: string }>) => {
    const { ticketStore } = useStores()
    const ticket = useTicketsByActivity(activityKey).tickets?.[0]
    const isPrepared = useRef(false)

    useEffect(() => {
      if (!ticket || isPrepared.current) return
      // Marked in a ref, which causes no render; a ticket list that changes later does not set the
      // transfer again.
      isPrepared.current = true
      ticketStore.setTicketInTransfer(ticket)
    }, [ticket, ticketStore])
    return <>{children}</>
  },
)
