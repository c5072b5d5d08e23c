/*
 * Runs the periods screen on a root store with a faked environment and a faked clock, so that
 * picks and prices go through the store's models. openPeriods loads one membership type, puts it
 * in a cart, renders the screen and returns handles to both. To play a change of what is on sale,
 * a test replaces offer.periods and has the details fetched again. The tests read the picks from
 * the cart through getPicked, and look at the screen only for what it shows.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, fireEvent, render, screen } from "@testing-library/react-native"

import { ThemeWrapper } from "@/components/ThemeWrapper"
import { CartContext } from "@/hooks/HooksIndex"
import { isMembershipCart } from "@/models/cart/MembershipCartModel"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import type { MembershipPeriodDto } from "@/services/api/membership/membershipPeriodMapper"
import { fullDto } from "@/services/api/membership/membershipTypeDto.fixture"
import { Time } from "@/utils/Time"

import { MembershipPeriodsScreen } from "./MembershipPeriodsScreen"

const Stack = createNativeStackNavigator()

/**
 * The name serves as the key too, so that getPicked can be compared with plain names. By default
 * the sale runs from a day ago to a day ahead. The changes are spread last and win over these
 * values.
 */
const period = (name: string, changes: Partial<MembershipPeriodDto> = {}): MembershipPeriodDto => ({
  ...{ membershipPeriodKey: name, name, alreadyOwned: false, listPrice: 10000 },
  saleStart: Date.now() - Time.DAY,
  saleEnd: Date.now() + Time.DAY,
  validFrom: Date.now(),
  validTo: Date.now() + 100 * Time.DAY,
  ...changes,
})

const openPeriods = async (...periods: MembershipPeriodDto[]) => {
  // The faked answer reads periods from this object at each request. A test therefore has to
  // replace offer.periods; an array that it kept for itself would have no effect.
  const offer = { periods }
  const { environment, requests } = fakeEnvironment({
    "get /v4/membership-types/singer": () => ({
      data: fullDto({ application: null, type: "standard", membershipPeriods: offer.periods }),
    }),
  })
  const rootStore = RootStoreModel.create(initialState, environment)
  const { membershipStore, cartStore } = rootStore
  // Not awaited here: pass(0) lets the answer arrive inside act, and only then can the type be
  // found by its key.
  void membershipStore.getMembershipType("singer")
  await pass(0)
  const singer = membershipStore.membershipTypeByKey("singer")!
  cartStore.setMembershipCart("checkout", singer)
  const cart = cartStore.cartByKey("checkout")
  if (!isMembershipCart(cart)) throw new Error("No membership cart")

  const navigation = createNavigationContainerRef()
  render(
    <RootStoreProvider value={rootStore}>
      <CartContext.Provider value={{ cart }}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="membershipPeriods" component={MembershipPeriodsScreen} />
            <Stack.Screen name="checkoutScreen">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </CartContext.Provider>
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )
  await pass(0)
  // Reads the cart anew at each call, so that one test can compare it before and after a press.
  const getPicked = () => cart.addedEntryCategories.map(({ key }) => key)
  return { getPicked, navigation, offer, requests, singer }
}

/**
 * With the faked clock, time moves on only through this. The async variant also lets promises
 * settle between timers, and act has React apply the updates that result.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
/**
 * The callback is async so that act also waits for promises that the press sets off.
 */
const press = (role: "button" | "checkbox", name: RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole(role, { name })))

// The faked clock covers Date.now() as well, so the sale times from period and the timers that
// pass moves on agree with each other.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test("a period can be picked once its sale begins, without another request", async () => {
  const { getPicked, requests } = await openPeriods(period("Spring", { saleStart: Date.now() + 5000 }))
  await press("checkbox", /Spring/)
  expect(getPicked()).toEqual([])
  const count = requests.length
  // The sale begins at 5000 ms and the clock goes to 6000. As the number of requests stays the
  // same, the card can only have opened through the passing of time.
  await pass(6000)
  await press("checkbox", /Spring/)
  expect(getPicked()).toEqual(["Spring"])
  expect(requests).toHaveLength(count)
})

test("a period for life is bought alone, however often it is pressed", async () => {
  const { getPicked, navigation } = await openPeriods(period("Spring"), period("Life", { validTo: null }))
  await press("checkbox", /Spring/)
  const card = screen.getByRole("button", { name: /Life/ })
  // Both presses reach the same card within one act. The routes must then hold checkoutScreen
  // once; a second one would mean that each press had gone on by itself.
  await act(async () => {
    fireEvent.press(card)
    fireEvent.press(card)
  })
  expect(getPicked()).toEqual(["Life"])
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
    "membershipPeriods",
    "checkoutScreen",
  ])
  // Coming back gives the screen focus again, upon which useAvailablePeriods removes the lifetime
  // entry.
  await act(async () => navigation.goBack())
  expect(getPicked()).toEqual([])
})

test("what can't be bought any more leaves the cart", async () => {
  const { getPicked, offer, singer } = await openPeriods(period("Spring"), period("Autumn"), period("Year"))
  for (const name of [/Spring/, /Autumn/, /Year/]) await press("checkbox", name)
  // Spring is missing from the new answer and Autumn is owned by now, so of the three picks only
  // Year may stay.
  offer.periods = [period("Autumn", { alreadyOwned: true }), period("Year")]
  await act(async () => void singer.getDetails())
  await pass(0)
  expect(getPicked()).toEqual(["Year"])
  expect(screen.queryByText("Spring")).toBeNull()
  expect(screen.getByText("Total: 1 item")).toBeTruthy()
})

test("a new price is the one that is charged", async () => {
  const { offer, singer } = await openPeriods(period("Spring"))
  await press("checkbox", /Spring/)
  // A listPrice of 12000 is shown as 120 kr, so prices are given in hundredths.
  offer.periods = [period("Spring", { listPrice: 12000 })]
  await act(async () => void singer.getDetails())
  await pass(0)
  // On the card, and as the total.
  expect(screen.getAllByText("120 kr")).toHaveLength(2)
})

test("periods that come to an empty list can be bought", async () => {
  const { getPicked, offer } = await openPeriods()
  // The screen has begun with its placeholder, whose refresher fetches the details. The type then
  // has periods while the cart still has none, which is when useAvailablePeriods calls
  // followApplication.
  offer.periods = [period("Spring")]
  await press("button", /Refresh/)
  await pass(1000)
  await press("checkbox", /Spring/)
  expect(getPicked()).toEqual(["Spring"])
})
