import { Box, DetailHeader, Screen, Text } from "@/components/ComponentsIndex"
import { PurchasedTickets } from "../account/profile/PurchasedTickets"

/** What a signed-in student has while their account can't be loaded: the way through the door. */
export const HeldTicketsScreen = () => (
  <Screen>
    <DetailHeader headerTx="ticket.user-ticket:header-text" headerTxOptions={{ count: 2 }} />
    <Box padding="screenPadding">
      <Text role="status" tx="no-network-screen.friendly-message" />
    </Box>
    <PurchasedTickets />
  </Screen>
)
