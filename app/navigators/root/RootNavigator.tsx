/*
 * Mounts the navigation container with the app's linking options and, inside it, the providers and
 * modal hosts that surround the root stack. Links pass through useContainerLinks before the
 * container exists, and nothing renders until that hook reports ready. Components further down get
 * a function from OwnLinkContext that opens the app's own links without leaving the app.
 */
import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type NavigationState,
} from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { useCallback } from "react"
import { GestureHandlerRootView } from "react-native-gesture-handler"
import { MenuProvider, ModalHost, ModalProvider } from "@/components/ComponentsIndex"
import { GlobalDialogProvider } from "@/components/overlays/GlobalDialogProvider"
import { UpdateDialog } from "@/modules/ModulesIndex"
import { BottomSheetModalProvider } from "@/platform/bottomSheet/bottomSheet"
import { KeyboardProvider } from "@/platform/keyboard/KeyboardProvider"
import { useContainerLinks } from "@/platform/links/useContainerLinks"
import { colors, flexStyles } from "@/theme/ThemeIndex"
import { OwnLinkContext } from "@/utils/navigation/links/OwnLinkContext"
import { navigationRef } from "@/utils/navigation/navigationRef"
import type { AnyParamList } from "@/utils/navigation/routes"
import { openLink } from "../linking/openLink"
import { openOwnLink } from "../linking/openOwnLink"
import { useLinking } from "../linking/useLinking"
import { navigationReadyHandler } from "./navigationReadyHandler"
import { RootStackNavigator } from "./RootStackNavigator"

type RootNavigatorProps = {
  initialState: InitialState | undefined
  onStateChange: (state: NavigationState | undefined) => void
}

/**
 * Built once, so the container gets the same theme object on every render. The default theme's
 * other colours are kept.
 */
const containerTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.background } }

export const RootNavigator = observer(({ initialState, onStateChange }: RootNavigatorProps) => {
  // These options change when the user signs in or out, and the callbacks below are rebuilt with
  // them so that they parse links with the current configuration.
  const linking = useLinking()
  // The last argument tells whether a path leads to a screen: getStateFromPath gives undefined for
  // one that matches nothing.
  const isReady = useContainerLinks(
    linking,
    useCallback((url: string) => openLink(url, linking), [linking]),
    (path) => linking.getStateFromPath(path, linking.config) !== undefined,
  )
  // Resolves to false when the link stands for nothing, so a caller can deal with it in another
  // way.
  const openInside = useCallback((url: string) => openOwnLink(url, linking), [linking])
  // Placed after the hooks, which must run in the same order on each render. Until the container
  // mounts, navigationRef isn't ready and openPath drops what it is given.
  if (!isReady) return null

  return (
    <NavigationContainer<AnyParamList>
      ref={navigationRef}
      theme={containerTheme}
      linking={linking}
      documentTitle={{ enabled: false }}
      initialState={initialState}
      onReady={navigationReadyHandler}
      onStateChange={onStateChange}
    >
      <OwnLinkContext.Provider value={openInside}>
        <GestureHandlerRootView style={flexStyles.flex}>
          <KeyboardProvider>
            <BottomSheetModalProvider>
              <ModalProvider>
                <GlobalDialogProvider>
                  <MenuProvider>
                    <RootStackNavigator />
                  </MenuProvider>
                </GlobalDialogProvider>
                <ModalHost name="global-tooltip" />
                <ModalHost name="root" overWindow="banners" />
                <ModalHost name="alert" overWindow="banners" />
                <UpdateDialog />
              </ModalProvider>
            </BottomSheetModalProvider>
          </KeyboardProvider>
        </GestureHandlerRootView>
      </OwnLinkContext.Provider>
    </NavigationContainer>
  )
})
