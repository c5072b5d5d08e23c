/*
 * Builds the settings stack, a closed set of screens without the commonStack routes. It also goes
 * without pageRouter, so the plain stack router handles its navigation.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import {
  AboutKivo,
  CareerSettingsScreen,
  GeneralSettings,
  KivoPay,
  NotificationSettingsScreen,
  SettingsMenu,
  SupportScreen,
} from "@/screens/ScreensIndex"
import type { SettingsStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"

const Stack = createNativeStackNavigator<SettingsStackParamList>()

/**
 * The screens stand in no order that matters, as initialRouteName picks settingsMenu. Without it
 * the stack would open on aboutKivo, the first in the list.
 */
export const SettingsStackNavigator = () => (
  <Stack.Navigator initialRouteName="settingsMenu" screenOptions={noHeader}>
    <Stack.Screen name="aboutKivo" component={AboutKivo} />
    <Stack.Screen name="careerSettings" component={CareerSettingsScreen} />
    <Stack.Screen name="generalSettings" component={GeneralSettings} />
    <Stack.Screen name="notificationSettings" component={NotificationSettingsScreen} />
    <Stack.Screen name="kivoPay" component={KivoPay} />
    <Stack.Screen name="settingsMenu" component={SettingsMenu} />
    <Stack.Screen name="supportForm" component={SupportScreen} />
  </Stack.Navigator>
)
