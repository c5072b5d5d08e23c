/*
 * Builds the native stack that starts at campusExplorer and lists the shared commonStack routes
 * after it. There is no initialRouteName, so the first screen listed is the one that opens:
 * campusExplorer has to stay above the commonStack call.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { CampusExplorerTab } from "@/screens/ScreensIndex"
import type { ExplorerStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { commonStack } from "./commonStack"
import { pageRouter } from "./pageRouter"

const Stack = createNativeStackNavigator<ExplorerStackParamList>()

export const ExplorerStackNavigator = () => (
  <RecordContextProvider context="cmps_tb">
    <Stack.Navigator screenOptions={noHeader} UNSTABLE_router={pageRouter}>
      <Stack.Screen name="campusExplorer" component={CampusExplorerTab} />
      {commonStack(Stack)}
    </Stack.Navigator>
  </RecordContextProvider>
)
