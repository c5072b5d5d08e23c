import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { AppOnboarding } from "@/screens/ScreensIndex"

export const AppOnboardingWrapper = observer(() => {
  const { accountService, uiStore } = useStores()
  const isShown = uiStore.showAppOnboarding && accountService.account?.config.showAppOnboarding
  return isShown ? <AppOnboarding /> : null
})
