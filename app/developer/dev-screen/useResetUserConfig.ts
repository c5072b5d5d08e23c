import { useStores } from "@/models/root-store/RootStoreIndex"
import { updates } from "@/platform/updates/updates"

/** Makes the account see every introduction again, from a fresh start. */
export const useResetUserConfig = () => {
  const { accountService, messagingService } = useStores()
  return async () => {
    messagingService.setProp("onboardAccountStatus", "idle")
    await accountService.account?.dev__resetConfig()
    await updates.restart()
  }
}
