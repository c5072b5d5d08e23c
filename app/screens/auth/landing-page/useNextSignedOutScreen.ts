import { useNavigation } from "@react-navigation/native"
import { useStoreReaction } from "@/hooks/start/useStoreReaction"
import { useMissingRole } from "../../onboarding/useMissingRole"

/** Moves on with users who have signed in, but have something left to do before the tabs open. */
export const useNextSignedOutScreen = () => {
  const navigation = useNavigation()
  useStoreReaction(
    // It turns true again at each sign-in, also when somebody has come back from the verification.
    ({ authService }) => authService.verificationPending && authService.signInStatus === "idle",
    (hasToVerify) => {
      // The screen on top may be one of those that wait for the verification.
      if (hasToVerify && navigation.isFocused()) navigation.navigate("signup")
    },
  )
  useMissingRole()
}
