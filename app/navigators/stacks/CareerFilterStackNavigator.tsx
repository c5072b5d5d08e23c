/*
 * Shows the career filter and its three selection screens as a stack of their own, once the filter
 * has a key. Until then a plain screen with the loading status and a way to retry takes its place.
 * The form provider lies around the whole navigator, so the selection screens work on the same
 * form as the filter screen.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CareerFilterFormProvider } from "@/modules/ModulesIndex"
import {
  AreaSelectScreen,
  CareerFilterScreen,
  IndustrySelectScreen,
  PerkSelectScreen,
} from "@/screens/ScreensIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"
import { modal, noHeader } from "@/utils/navigation/screenOptions"

const Stack = createNativeStackNavigator<CareerFilterStackParamList>()

export const CareerFilterStackNavigator = observer(() => {
  const { careerFilter } = useStores()
  const { getData, status } = useData({ fetcher: careerFilter.getFilter })

  // As an observer, the component renders again when the key arrives, and only then mounts the
  // form and the stack. Should the key go away, both unmount, and the form's state and the open
  // selection screen go with them.
  if (!careerFilter.key)
    return (
      <Screen>
        <DetailHeader modal removeBorder headerTx="career.filter.header-text" />
        <NoDataView status={status} refresher={() => void getData()} />
      </Screen>
    )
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
})
