import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { CareerExplorerScreen } from "@/screens/ScreensIndex"
import type { CareerStackParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { commonStack } from "./commonStack"
import { noHeader } from "./screenOptions"

const Stack = createNativeStackNavigator<CareerStackParamList>()

export const CareerStackNavigator = () => (
  <RecordContextProvider context="cr_tb">
    <Stack.Navigator screenOptions={noHeader}>
      <Stack.Screen name="careerExplorer" component={CareerExplorerScreen} />
      {commonStack(Stack)}
    </Stack.Navigator>
  </RecordContextProvider>
)
