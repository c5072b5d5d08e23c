/*
 * Carries the scroll position, the number of tickets and their measurements from the screen down
 * to each ticket and its parts.
 */
import { createContext, useContext } from "react"
import { makeMutable, type SharedValue } from "react-native-reanimated"
import { getTicketItemDimensions, type TicketItemDimensions } from "./getTicketItemDimensions"

type TicketScreenValue = {
  /** How far the tickets are scrolled. */
  scrollX: SharedValue<number>
  ticketCount: number
  itemDimensions: TicketItemDimensions
}

/**
 * The defaults apply outside a provider. makeMutable creates the shared value here because
 * useSharedValue is a hook and can't run at module level.
 */
const TicketScreenContext = createContext<TicketScreenValue>({
  scrollX: makeMutable(0),
  ticketCount: 0,
  itemDimensions: getTicketItemDimensions({ width: 0, height: 0 }, false, 0),
})

/** What all tickets of the screen share. */
export const TicketScreenProvider = TicketScreenContext.Provider
export const useTicketScreenContext = () => useContext(TicketScreenContext)
