import { useSharedValue } from "react-native-reanimated"
import { Screen } from "@/components/ComponentsIndex"
import { getTicketItemDimensions } from "@/modules/ticket/getTicketItemDimensions"
import { TicketScreenProvider } from "@/modules/ticket/TicketScreenContext"
import { TicketCarousel } from "@/screens/ticket/TicketCarousel"
import { sampleTickets } from "../samples/tickets"

const itemDimensions = getTicketItemDimensions(false, 0)

export const Tickets = () => {
  const scrollX = useSharedValue(0)
  return (
    <Screen backgroundColor="ticketScreenBackground">
      <TicketScreenProvider value={{ scrollX, ticketCount: sampleTickets.length, itemDimensions }}>
        <TicketCarousel tickets={sampleTickets} />
      </TicketScreenProvider>
    </Screen>
  )
}
