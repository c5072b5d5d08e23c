/*
 * Builds the calendar tab's own stack, with `calendar` as its first screen and the common screens
 * after it. Everything in it renders within the "cal_tb" record context.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { CalendarScreen } from "@/screens/ScreensIndex"
import type { CalendarStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { commonStack } from "./commonStack"
import { pageRouter } from "./pageRouter"
import { useCalendarTabTooltipToggler } from "./useCalendarTabTooltipToggler"

const Stack = createNativeStackNavigator<CalendarStackParamList>()

export const CalendarStackNavigator = () => {
  // Runs outside the provider rendered below, so it can't read the "cal_tb" context.
  useCalendarTabTooltipToggler()

  return (
    <RecordContextProvider context="cal_tb">
      <Stack.Navigator screenOptions={noHeader} UNSTABLE_router={pageRouter}>
        <Stack.Screen name="calendar" component={CalendarScreen} />
        {commonStack(Stack)}
      </Stack.Navigator>
    </RecordContextProvider>
  )
}
