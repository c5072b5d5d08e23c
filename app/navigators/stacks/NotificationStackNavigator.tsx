/*
 * Builds the stack for the list of notifications, their details and a ticket, followed by the
 * commonStack routes under the same record context.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { NotificationDetailScreen, NotificationsScreen, TicketScreen } from "@/screens/ScreensIndex"
import type { NotificationStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { commonStack } from "./commonStack"
import { pageRouter } from "./pageRouter"

const Stack = createNativeStackNavigator<NotificationStackParamList>()

/**
 * The initialRouteName is needed because notificationDetail is listed first: without it the stack
 * would open there, with no params to say which notification to show.
 */
export const NotificationStackNavigator = () => (
  <RecordContextProvider context="noti_tb">
    <Stack.Navigator initialRouteName="notifications" screenOptions={noHeader} UNSTABLE_router={pageRouter}>
      <Stack.Screen name="notificationDetail" component={NotificationDetailScreen} />
      <Stack.Screen name="notifications" component={NotificationsScreen} />
      <Stack.Screen name="ticketScreen" component={TicketScreen} />
      {commonStack(Stack)}
    </Stack.Navigator>
  </RecordContextProvider>
)
