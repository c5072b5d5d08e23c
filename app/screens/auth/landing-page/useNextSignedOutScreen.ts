import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useMissingRole } from "../../onboarding/useMissingRole"

/** Moves on with users who have signed in, but have something left to do before the tabs open. */
export const useNextSignedOutScreen = () => {
  const navigation = useNavigation()
  const { verificationPending, signInStatus } = useStores().authService
  // It turns true again at each sign-in, also when somebody has come back from the verification.
  const hasToVerify = verificationPending && signInStatus === "idle"

  useEffect(() => {
    // The screen on top may be one of those that wait for the verification.
    if (hasToVerify && navigation.isFocused()) navigation.navigate("signup")
  }, [navigation, hasToVerify])
  useMissingRole()
}
