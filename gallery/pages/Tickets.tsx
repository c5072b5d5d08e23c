/*
 * Shows the sample tickets in their carousel, with the context that a ticket screen provides. The
 * ticket count comes from the same array as the carousel's tickets, so the two agree.
 */
import { useWindowDimensions } from "react-native"
import { useSharedValue } from "react-native-reanimated"
import { Screen } from "@/components/ComponentsIndex"
import { getTicketItemDimensions } from "@/modules/ticket/getTicketItemDimensions"
import { TicketScreenProvider } from "@/modules/ticket/TicketScreenContext"
import { TicketCarousel } from "@/screens/ticket/TicketCarousel"
import { sampleTickets } from "../samples/tickets"

export const Tickets = () => {
  // Created above the provider so that whatever reads the context shares one scroll position.
  const scrollX = useSharedValue(0)
  // The window hook re-renders on a change of size, so the dimensions are worked out anew after a
  // rotation.
  const itemDimensions = getTicketItemDimensions(useWindowDimensions(), false, 0)
  return (
    <Screen backgroundColor="ticketScreenBackground">
      <TicketScreenProvider value={{ scrollX, ticketCount: sampleTickets.length, itemDimensions }}>
        <TicketCarousel tickets={sampleTickets} />
      </TicketScreenProvider>
    </Screen>
  )
}
