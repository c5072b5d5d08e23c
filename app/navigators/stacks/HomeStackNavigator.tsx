/*
 * Builds the stack that opens on home and can show the commonStack routes over it, with pageRouter
 * deciding when a link adds a page.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { HomeFeedScreen } from "@/screens/ScreensIndex"
import type { HomeStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { commonStack } from "./commonStack"
import { pageRouter } from "./pageRouter"

/**
 * Made once for the module: made during render, it would be a new component type each time and
 * remount its screens.
 */
const Stack = createNativeStackNavigator<HomeStackParamList>()

export const HomeStackNavigator = () => (
  <RecordContextProvider context="hm_tb">
    <Stack.Navigator screenOptions={noHeader} UNSTABLE_router={pageRouter}>
      <Stack.Screen name="home" component={HomeFeedScreen} />
      {commonStack(Stack)}
    </Stack.Navigator>
  </RecordContextProvider>
)
