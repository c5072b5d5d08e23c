/*
 * Checks where the button on the under-review screen leads, using real navigators, one nested in
 * the other as `opener` beside `checkout`. A real store supplies the cart, and the test compares
 * the names of the routes that remain after the press.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, render, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { CartContext } from "@/hooks/HooksIndex"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { isMembershipCart } from "@/models/ModelsIndex"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import type { RootStore } from "@/models/root-store/RootStore"
import { fullDto } from "@/services/api/membership/membershipTypeDto.fixture"
import { MembershipUnderReviewScreen } from "./MembershipUnderReviewScreen"

const Root = createNativeStackNavigator()
const Checkout = createNativeStackNavigator()

/**
 * A free period that isn't owned yet, so that it can be put in the cart.
 */
const period = { membershipPeriodKey: "term", alreadyOwned: false, listPrice: 0, name: "Term" }
/**
 * The sale began long ago and ends far ahead of now, so the period is on sale whenever the test
 * runs.
 */
const dates = { saleStart: 1, saleEnd: Date.now() * 2, validFrom: null, validTo: null }

/**
 * Builds a cart the way the app does: fetch the membership type from the faked endpoint, make a
 * cart from it, then pick its period. The order matters, as the cart is made from the type that
 * the fetch left in the store.
 */
const openCheckout = async () => {
  const data = fullDto({ membershipPeriods: [{ ...period, ...dates }] })
  const { environment } = fakeEnvironment({ "get /v4/membership-types/singer": () => ({ data }) })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  const { cartStore, membershipStore } = rootStore
  await membershipStore.getMembershipType("singer")
  cartStore.setMembershipCart("checkout", membershipStore.membershipTypeByKey("singer")!)
  const cart = cartStore.cartByKey("checkout")
  // Narrows the type for `entryCategoryMap`, and stops the test if the store gave no membership
  // cart.
  if (!isMembershipCart(cart)) throw new Error("No membership cart")
  cart.entryCategoryMap.get("term")?.toggleInCart()
  return { cart, rootStore }
}

// Coming from the membership's page, the checkout closes and uncovers that page, here `opener`.
// Otherwise the checkout stays, and within it the membership takes the place of the under-review
// screen, so going back can't return there.
test.each([
  ["the membership's page", true, ["opener"]],
  ["a list or a link", undefined, ["opener", "checkout", "membershipDetail"]],
])("an application that began with %s leads to the membership", async (_, shouldGoBackOnSuccess, path) => {
  const { cart, rootStore } = await openCheckout()
  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  // Defined inside the test so that it can close over this case's cart and flag, which the screen
  // reads from the context.
  const CheckoutStack = () => (
    <CartContext.Provider value={{ cart, shouldGoBackOnSuccess }}>
      <Checkout.Navigator>
        <Checkout.Screen name="membershipUnderReview" component={MembershipUnderReviewScreen} />
        <Checkout.Screen name="membershipDetail">{() => null}</Checkout.Screen>
      </Checkout.Navigator>
    </CartContext.Provider>
  )
  // The initial state puts `opener` beneath `checkout`; without it there would be nothing to go
  // back to.
  render(
    <ThemeWrapper>
      <RootStoreProvider value={rootStore}>
        <NavigationContainer
          ref={navigation}
          initialState={{ routes: [{ name: "opener" }, { name: "checkout" }] }}
        >
          <Root.Navigator>
            <Root.Screen name="opener">{() => null}</Root.Screen>
            <Root.Screen name="checkout" component={CheckoutStack} />
          </Root.Navigator>
        </NavigationContainer>
      </RootStoreProvider>
    </ThemeWrapper>,
  )
  await userEvent.press(screen.getByRole("button", { name: "View membership" }))
  // Lets navigation updates still pending after the press settle before the state is read.
  await act(async () => {})
  const routes = navigation.getRootState()?.routes ?? []
  // The top route's nested stack, if it has one. In the first case `opener` is on top and has
  // none, so the list is empty; in the second it holds `membershipDetail`, which follows the two
  // outer names.
  const inner = routes.at(-1)?.state?.routes ?? []
  expect([...routes, ...inner].map(({ name }) => name)).toEqual(path)
})
