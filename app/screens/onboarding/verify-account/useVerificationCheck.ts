import { useStores } from "@/models/root-store/RootStoreIndex"
import { useAppFocus } from "@/utils/navigation/useAppFocus"

/** Looks again whenever the student comes back, as from the mail app. */
export const useVerificationCheck = () => {
  const rootStore = useStores()
  useAppFocus(() => {
    if (rootStore.authService.verificationPending) void rootStore.authService.checkVerification()
  })
}
