import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Moves on with verified users whose account still lacks the student role. Call it within an observer. */
export const useMissingRole = () => {
  const navigation = useNavigation()
  const { authService, accountService } = useStores()
  const isMissing =
    accountService.showRoleStudentOnboardingScreen &&
    !authService.verificationPending &&
    // Turns true again when somebody who has gone back signs in once more.
    authService.signInStatus === "idle"

  useEffect(() => {
    if (isMissing) navigation.navigate("roleStudentOnboardingScreen")
  }, [navigation, isMissing])
}
