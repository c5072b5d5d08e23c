import {
  DepartmentUserInfoScreen,
  DevScreen,
  TermsAndConditions,
  TicketScannerFaqScreen,
  TicketScannerScreen,
} from "@/screens/ScreensIndex"
import { BlankSlate, ScaffoldScreen } from "@/developer"
import { modal } from "@/utils/navigation/screenOptions"
import { Stack } from "./Stack"

/** Routes for everyone, signed in or not. */
export const sharedRoutes = (
  <Stack.Group>
    <Stack.Screen name="termsAndConditions" component={TermsAndConditions} options={modal} />
    <Stack.Screen name="departmentUserInfoScreen" component={DepartmentUserInfoScreen} options={modal} />
    <Stack.Screen name="ticketScanner" component={TicketScannerScreen} />
    <Stack.Screen name="ticketScannerFaq" component={TicketScannerFaqScreen} />
    <Stack.Screen name="devScreen" component={DevScreen} />
    <Stack.Screen name="blankCanvas" component={BlankSlate} />
    {__DEV__ && <Stack.Screen name="scaffold" component={ScaffoldScreen} />}
  </Stack.Group>
)
