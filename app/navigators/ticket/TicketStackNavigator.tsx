/*
 * Puts the ticket and its QR screen in one shared-element stack; ticketScreen is listed first, so
 * the stack starts there and the QR screen fades in over it.
 */
import { QrModal, TicketScreen } from "@/screens/ScreensIndex"
import type { TicketStackParamList } from "@/utils/navigation/routes"
import { createSharedElementStackNavigator } from "./createSharedElementStackNavigator"

const Stack = createSharedElementStackNavigator<TicketStackParamList>()

export const TicketStackNavigator = () => (
  <Stack.Navigator>
    <Stack.Screen name="ticketScreen" component={TicketScreen} />
    <Stack.Screen name="qrModal" component={QrModal} />
  </Stack.Navigator>
)
