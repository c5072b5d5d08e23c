/*
 * Checks what the checkout does when a membership type's need for review changes while the screen
 * is open. Each test loads the type, opens the screen, swaps the server's answer, fetches again
 * and then confirms the purchase. The outcome is read from the cart and from the current route.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"

import { openCheckout, paymentIntentParams } from "@/models/cart/openCheckout.fixture"
import { fullDto } from "@/services/api/membership/membershipTypeDto.fixture"
import { Time } from "@/utils/Time"

import { showCheckoutScreen } from "../showCheckoutScreen.fixture"

const TYPE = "get /v4/membership-types/singer"
/**
 * On sale from a day ago until a day from now, so the period is open however long a test advances
 * its few seconds.
 */
const period = {
  ...{ membershipPeriodKey: "term", alreadyOwned: false, listPrice: 10_000, name: "This term" },
  ...{ saleStart: Date.now() - Time.DAY, saleEnd: Date.now() + Time.DAY, validFrom: null, validTo: null },
}
/**
 * Without a status there is no application at all, as for a buyer who has not applied yet.
 */
const page = (type: "standard" | "needs_approval", status?: string) =>
  fullDto({
    type,
    membershipPeriods: [period],
    questions: [],
    application: status
      ? ({
          ...fullDto().application!,
          status,
          requestedMembershipPeriods: [],
        } as never)
      : null,
  })

/**
 * The order matters: the type must have been answered before it can be looked up by key and put
 * into the cart, and the cart must hold an item before the screen renders.
 */
const show = async (first: object) => {
  const checkout = openCheckout()
  const { responders, rootStore } = checkout
  responders[TYPE] = () => ({ data: first })
  void rootStore.membershipStore.getMembershipType("singer")
  await jest.advanceTimersByTimeAsync(Time.SECOND)
  const membershipType = rootStore.membershipStore.membershipTypeByKey("singer")!
  rootStore.cartStore.setMembershipCart("membership", membershipType)
  const cart = rootStore.cartStore.cartByKey("membership")!
  if (!cart.hasItems) cart.entryCategories[0]!.setQuantity(1)
  return { ...checkout, ...showCheckoutScreen(rootStore, cart), cart, membershipType }
}
/**
 * Wrapped in act so that the renders caused by timers and answers are done before the next
 * expectation.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole("button", { name })))

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, "warn").mockImplementation()
  jest.spyOn(console, "error").mockImplementation()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test("who is accepted while at the checkout, and then reserves, can pay", async () => {
  const { answer, cart, getRoute, membershipType, responders } = await show(
    page("needs_approval", "pending_review"),
  )
  // Swapping the responder changes nothing by itself; getDetails has to fetch the type again.
  responders[TYPE] = () => ({ data: page("needs_approval", "awaiting_completion") })
  void membershipType.getDetails()
  await pass(Time.SECOND)
  expect(membershipType.requiresReview).toBe(false)
  answer("awaitingPayment", { paymentIntentParams })
  await press("Confirm purchase")
  await pass(3 * Time.SECOND)
  await pass(3 * Time.SECOND) // Each answer starts the next timer.
  expect([cart.isAwaitingPayment, getRoute()]).toEqual([true, "checkoutScreen"])
})

test("who applies for what needs a review only since they came to the checkout hears that it is reviewed", async () => {
  const { cart, getRoute, membershipType, responders } = await show(page("standard"))
  // The answer holds an application key and no order, which is what sends the header to the review
  // screen.
  responders["post /v4/membership-types/singer/applications"] = () => ({
    data: { membershipApplicationKey: "new" },
  })
  responders[TYPE] = () => ({ data: page("needs_approval") })
  void membershipType.getDetails()
  await pass(Time.SECOND)
  expect(membershipType.requiresReview).toBe(true)
  await press("Confirm purchase")
  await pass(3 * Time.SECOND)
  await pass(3 * Time.SECOND) // Each answer starts the next timer.
  expect([cart.purchaseStatus, getRoute()]).toEqual(["done", "membershipUnderReview"])
})
