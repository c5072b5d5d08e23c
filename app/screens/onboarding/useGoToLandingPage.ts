import { useNavigation } from "@react-navigation/native"
import type { NativeStackNavigationProp } from "@react-navigation/native-stack"
import type { RootStackParamList } from "@/utils/navigation/routes"

/** Leaves for the landing page, which may lack beneath a screen that the app has started on. */
export const useGoToLandingPage = () => {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParamList>>()
  return () => navigation.popTo("landingPage")
}
