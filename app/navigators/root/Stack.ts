/*
 * Creates the one native stack that the navigator and its route groups share.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import type { RootStackParamList } from "@/utils/navigation/routes"

export const Stack = createNativeStackNavigator<RootStackParamList>()
