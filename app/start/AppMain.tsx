/*
 * Sets the app running behind the start gates. Importing the module starts the preloading at once;
 * the component then runs the start-up hooks, and renders nothing until the store says that the
 * app is ready.
 */
import { observer } from "mobx-react-lite"

import { AppEnvIndicator } from "@/components/ComponentsIndex"
import { useAccountService, useAuthService, useUpcomingActivitiesCheck } from "@/hooks/HooksIndex"
import { useAccountFlags } from "@/hooks/start/useAccountFlags"
import { useFixtures } from "@/hooks/start/useFixtures"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { RootNavigator, useNavigationState } from "@/navigators/RootNavigatorIndex"
import { ErrorBoundary } from "@/screens/ScreensIndex"

import { preloadHome } from "./preloadHome"

// While the start gates still wait for the server.
preloadHome()

/** Makes the app ready, and shows it once it is. */
const AppMain = observer(() => {
  const { appIsReady } = useStores()
  const { initialState, onNavigationStateChange } = useNavigationState()

  // These stand before the early return: React needs the same hooks on every render, also while
  // the app isn't ready.
  useAuthService()
  useAccountService()
  useUpcomingActivitiesCheck()
  useAccountFlags()
  useFixtures()

  if (!appIsReady) return null

  return (
    <ErrorBoundary>
      <RootNavigator initialState={initialState} onStateChange={onNavigationStateChange} />
      <AppEnvIndicator />
    </ErrorBoundary>
  )
})

/**
 * React's `lazy` takes the component from the default export.
 */
export default AppMain
