/*
 * Builds a two-screen stack for the offers filter, where categorySelect slides up as a modal over
 * offersFilter.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { OffersFilterFormProvider } from "@/modules/ModulesIndex"
import { OfferCategorySelectScreen, OffersFilterScreen } from "@/screens/ScreensIndex"
import type { OffersFilterStackParamList } from "@/utils/navigation/routes"
import { modal, noHeader } from "@/utils/navigation/screenOptions"

const Stack = createNativeStackNavigator<OffersFilterStackParamList>()

/**
 * One form provider wraps both screens, so what it holds outlasts the way to categorySelect and
 * back, and goes when the whole stack unmounts.
 */
export const OffersFilterStackNavigator = () => (
  <OffersFilterFormProvider>
    <Stack.Navigator screenOptions={noHeader}>
      <Stack.Screen name="offersFilter" component={OffersFilterScreen} />
      <Stack.Screen name="categorySelect" component={OfferCategorySelectScreen} options={modal} />
    </Stack.Navigator>
  </OffersFilterFormProvider>
)
