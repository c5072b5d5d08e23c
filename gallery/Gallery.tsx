/*
 * Shows one page of components inside the providers they rely on, without the app's own navigation
 * or a signed-in start. The address is read once, when the module loads: `language` sets the
 * locales and `page` chooses the component of the single stack screen. A name that `pages` lacks
 * leads to `Contents`. The models come from `sampleStore`.
 */
import { useFonts } from "expo-font"
import { NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { GestureHandlerRootView } from "react-native-gesture-handler"
import { SafeAreaProvider } from "react-native-safe-area-context"
import { GlobalDialogProvider } from "@/components/overlays/GlobalDialogProvider"
import { MenuProvider, ModalHost, ModalProvider } from "@/components/ComponentsIndex"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { setLocales } from "@/models/root-store/setLocales"
import { BottomSheetModalProvider } from "@/platform/bottomSheet/bottomSheet"
import { flexStyles, theme, ThemeProvider } from "@/theme/ThemeIndex"
import { Contents } from "./Contents"
import { fonts } from "./fonts"
import { pages } from "./pageList"
import { sampleStore } from "./sampleStore"

const Stack = createNativeStackNavigator()

const address = new URLSearchParams(window.location.search)

/** Shows the page named in the address (`?page=buttons`), or the list of all pages. */
const getPage = () => pages[address.get("page") ?? ""] ?? Contents

// Runs while the module loads, before the first render; whatever is not exactly `sv` becomes
// English.
setLocales(address.get("language") === "sv" ? "sv" : "en")

/**
 * The order of nesting matters: a component finds only the providers above it. The `dialog` host
 * stands beside the navigator inside `MenuProvider`, while the other two hosts follow outside
 * `GlobalDialogProvider` but still within `ModalProvider`.
 */
export const Gallery = () => {
  const [hasFonts] = useFonts(fonts)
  // Nothing is drawn until the fonts are there, so no page is first laid out with fallback fonts.
  if (!hasFonts) return null

  return (
    <SafeAreaProvider>
      <ThemeProvider theme={theme}>
        <RootStoreProvider value={sampleStore}>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <GestureHandlerRootView style={flexStyles.flex}>
              <BottomSheetModalProvider>
                <ModalProvider>
                  <GlobalDialogProvider>
                    <MenuProvider>
                      <Stack.Navigator screenOptions={{ headerShown: false }}>
                        <Stack.Screen name="page" component={getPage()} />
                      </Stack.Navigator>
                      <ModalHost name="dialog" />
                    </MenuProvider>
                  </GlobalDialogProvider>
                  <ModalHost name="global-tooltip" />
                  <ModalHost name="root" />
                </ModalProvider>
              </BottomSheetModalProvider>
            </GestureHandlerRootView>
          </NavigationContainer>
        </RootStoreProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  )
}
