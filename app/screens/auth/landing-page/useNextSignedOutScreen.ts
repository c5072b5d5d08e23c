import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"
import { AuthStatus } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useMissingRole } from "../../onboarding/useMissingRole"

/**
 * Moves on with users who have signed in, but have something left to do before the tabs open. Tells whether they
 * have nothing but their tickets for now, so that whoever has gone back finds those again.
 */
export const useNextSignedOutScreen = () => {
  const navigation = useNavigation()
  const { authService, accountService, ticketStore } = useStores()
  const { verificationPending, signInStatus } = authService
  // It turns true again at each sign-in, also when somebody has come back from the verification.
  const hasToVerify = verificationPending && signInStatus === "idle"

  useEffect(() => {
    // The screen on top may be one of those that wait for the verification.
    if (hasToVerify && navigation.isFocused()) navigation.navigate("signup")
  }, [navigation, hasToVerify])

  // This screen shows again after the load of an account only where that has failed.
  const hasOnlyTickets =
    authService.authStatus === AuthStatus.Authenticated &&
    !accountService.hasAccount &&
    ticketStore.tickets.length > 0
  useEffect(() => {
    if (hasOnlyTickets && navigation.isFocused()) navigation.navigate("heldTickets")
  }, [navigation, hasOnlyTickets])
  useMissingRole()
  return { hasOnlyTickets }
}
