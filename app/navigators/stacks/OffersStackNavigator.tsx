/*
 * Builds the stack that opens on offersExplorer, with the commonStack routes and pageRouter's
 * handling of links.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { OffersExplorerScreen } from "@/screens/ScreensIndex"
import type { OffersStackParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { noHeader } from "@/utils/navigation/screenOptions"
import { commonStack } from "./commonStack"
import { pageRouter } from "./pageRouter"

const Stack = createNativeStackNavigator<OffersStackParamList>()

export const OffersStackNavigator = () => {
  // Called beside the navigator and not within a screen, so the logging belongs to the stack as a
  // whole, not to offersExplorer or a page on top of it.
  useViewLogger("offers_explorer")

  return (
    <RecordContextProvider context="offr_tb">
      <Stack.Navigator screenOptions={noHeader} UNSTABLE_router={pageRouter}>
        <Stack.Screen name="offersExplorer" component={OffersExplorerScreen} />
        {commonStack(Stack)}
      </Stack.Navigator>
    </RecordContextProvider>
  )
}
