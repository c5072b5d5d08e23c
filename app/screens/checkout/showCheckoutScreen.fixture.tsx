/*
 * Renders the real checkout screen for tests inside the providers it needs: stores, cart,
 * navigation, modals and theme. The caller gets the name of the current route and a way to go
 * back, and so can check where the screen has led.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, render } from "@testing-library/react-native"

import { ModalHost, ModalProvider } from "@/components/ComponentsIndex"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { CartContext } from "@/hooks/HooksIndex"
import type { Cart } from "@/models/ModelsIndex"
import type { RootStore } from "@/models/root-store/RootStore"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"

import { CheckoutScreen } from "./CheckoutScreen"

const Stack = createNativeStackNavigator()

/** For tests: the last step of a cart's checkout, above the first. */
export const showCheckoutScreen = (rootStore: RootStore, cart: Cart) => {
  // Gives tests a hold on navigation from outside the rendered tree.
  const navigation = createNavigationContainerRef<{ ticketTypes: undefined; checkoutScreen: undefined }>()
  // Index 1 opens the checkout with ticketTypes beneath it, so going back has a screen to return
  // to. The review screen is registered because CheckoutHeader navigates to it by name.
  render(
    <RootStoreProvider value={rootStore}>
      <CartContext.Provider value={{ cart }}>
        <NavigationContainer
          ref={navigation}
          initialState={{ routes: [{ name: "ticketTypes" }, { name: "checkoutScreen" }], index: 1 }}
        >
          <ModalProvider>
            <Stack.Navigator>
              <Stack.Screen name="ticketTypes">{() => null}</Stack.Screen>
              <Stack.Screen name="checkoutScreen" component={CheckoutScreen} />
              <Stack.Screen name="membershipUnderReview">{() => null}</Stack.Screen>
            </Stack.Navigator>
            <ModalHost name="dialog" />
          </ModalProvider>
        </NavigationContainer>
      </CartContext.Provider>
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )
  return {
    getRoute: () => navigation.getCurrentRoute()?.name,
    // Takes the usual way back, so usePreventRemove can still hold it up.
    leave: () => act(() => navigation.goBack()),
  }
}
