/*
 * Builds the career tab's own stack, with `careerExplorer` first and the common screens after it,
 * all within the "cr_tb" record context.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { CareerExplorerScreen } from "@/screens/ScreensIndex"
import type { CareerStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { commonStack } from "./commonStack"
import { pageRouter } from "./pageRouter"
import { useCareerTabFocus } from "./useCareerTabFocus"

const Stack = createNativeStackNavigator<CareerStackParamList>()

/**
 * A component of its own, so that state changes in the hook don't render the stack, and the hook
 * runs inside the provider.
 */
const OnFocusEffect = () => {
  useCareerTabFocus()
  return null
}

export const CareerStackNavigator = () => (
  <RecordContextProvider context="cr_tb">
    <Stack.Navigator screenOptions={noHeader} UNSTABLE_router={pageRouter}>
      <Stack.Screen name="careerExplorer" component={CareerExplorerScreen} />
      {commonStack(Stack)}
    </Stack.Navigator>
    <OnFocusEffect />
  </RecordContextProvider>
)
