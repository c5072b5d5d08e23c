/*
 * Draws the root of the app, with crash reporting around it. The store comes from a hook and may
 * be missing at first, in which case the start gate has nothing inside it. The splash screen and
 * the gate follow the same readiness flag, and a store, once there, reaches the lazily loaded main
 * part through its provider.
 */
import "./utils/RelativeTimeLocales"

import { observer } from "mobx-react-lite"
import { Suspense, useEffect } from "react"
import { StatusBar } from "react-native"
import { SafeAreaProvider, initialWindowMetrics } from "react-native-safe-area-context"

import { useMemoryWarning } from "./hooks/start/useMemoryWarning"
import { RootStoreProvider, useRootStore } from "./models/root-store/RootStoreIndex"
import { crashReporter } from "./platform/crashReporter/crashReporter"
import { LazyAppMain, loadAppMain } from "./start/LazyAppMain"
import { StartGate } from "./start/StartGate"
import { useSplashScreen } from "./start/useSplashScreen"
import { theme, ThemeProvider } from "./theme/ThemeIndex"
import { useLoggerService } from "./utils/logger/useLoggerService"

// Runs as the module loads, before the root is wrapped or anything here is drawn.
crashReporter.start()

const App = observer(() => {
  const rootStore = useRootStore()
  useLoggerService()
  const appIsReady = rootStore?.appIsReady ?? false
  useSplashScreen(appIsReady)
  useMemoryWarning()
  // Begins at mount, while LazyAppMain is drawn only once there is a store. The void matters:
  // React would take a returned value for a cleanup function.
  useEffect(() => void loadAppMain(), [])

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ThemeProvider theme={theme}>
        <StartGate appIsReady={appIsReady}>
          {rootStore && (
            <RootStoreProvider value={rootStore}>
              <Suspense>
                <LazyAppMain />
              </Suspense>
            </RootStoreProvider>
          )}
        </StartGate>
        <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      </ThemeProvider>
    </SafeAreaProvider>
  )
})

export const Kivo = crashReporter.wrapRoot(() => (
  <crashReporter.TouchBoundary>
    <App />
  </crashReporter.TouchBoundary>
))
