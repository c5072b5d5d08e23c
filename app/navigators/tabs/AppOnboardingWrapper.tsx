/*
 * Shows the greeting above the tabs while both the UI store and the account's config ask for it,
 * and uncovers the tabs as soon as the greeting starts to unmount.
 */
import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { BeneathOverlays } from "@/platform/windowOverlay/BeneathOverlays"
import { AppOnboarding } from "@/screens/ScreensIndex"

/** Lays the first greeting over the tabs. */
export const AppOnboardingWrapper = observer(({ children }: PropsWithChildren) => {
  const { accountService, uiStore } = useStores()
  // Without an account the optional chain gives undefined, so no greeting is mounted.
  const isShown = Boolean(uiStore.showAppOnboarding && accountService.account?.config.showAppOnboarding)
  return (
    <>
      <BeneathOverlays isCovered={isShown && uiStore.appOnboardingStatus !== "unmounting"}>
        {children}
      </BeneathOverlays>
      {isShown && <AppOnboarding />}
    </>
  )
})
