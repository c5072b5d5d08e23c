import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Moves on with users who have signed in, but have something left to do before the tabs open. */
export const useNextSignedOutScreen = () => {
  const navigation = useNavigation()
  const { authService, accountService } = useStores()
  const { verificationPending } = authService
  const { showRoleStudentOnboardingScreen } = accountService

  useEffect(() => {
    if (verificationPending) {
      // The screen on top may be one of those that wait for the verification.
      if (navigation.isFocused()) navigation.navigate("signup")
    } else if (showRoleStudentOnboardingScreen) {
      navigation.navigate("roleStudentOnboardingScreen")
    }
  }, [navigation, verificationPending, showRoleStudentOnboardingScreen])
}
