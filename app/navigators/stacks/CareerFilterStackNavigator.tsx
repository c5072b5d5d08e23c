import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CareerFilterFormProvider } from "@/modules/ModulesIndex"
import {
  AreaSelectScreen,
  CareerFilterScreen,
  IndustrySelectScreen,
  PerkSelectScreen,
} from "@/screens/ScreensIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"
import { modal, noHeader } from "./screenOptions"

const Stack = createNativeStackNavigator<CareerFilterStackParamList>()

export const CareerFilterStackNavigator = () => {
  const { careerFilter } = useStores()

  return (
    <CareerFilterFormProvider careerFilter={careerFilter}>
      <Stack.Navigator screenOptions={noHeader}>
        <Stack.Screen
          name="careerFilter"
          component={CareerFilterScreen}
          initialParams={{ context: "company" }}
        />
        <Stack.Group screenOptions={modal}>
          <Stack.Screen name="areaSelect" component={AreaSelectScreen} />
          <Stack.Screen name="industrySelect" component={IndustrySelectScreen} />
          <Stack.Screen name="perkSelect" component={PerkSelectScreen} />
        </Stack.Group>
      </Stack.Navigator>
    </CareerFilterFormProvider>
  )
}
