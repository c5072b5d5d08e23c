/*
 * Plays the checkout screen through on fake timers, with a real cart and a fake server whose
 * answers a test can replace midway. Most tests press buttons, let time pass and then count the
 * requests or read the screen. They cover the automatic reservation at a release, the messages
 * during a purchase, the ways of leaving, and ticket changes that reach an open checkout. The
 * random delays are pinned where a test depends on exact seconds.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake"
import { AppState } from "react-native"

import { CANCEL, INIT, openCheckout } from "@/models/cart/openCheckout.fixture"
import { openChanges } from "@/models/helpers/openChanges"
import { activityDto, ticketTypeDto } from "@/services/api/activity/activityDto.fixture"
import { Time } from "@/utils/Time"

import { showCheckoutScreen } from "./showCheckoutScreen.fixture"

jest.mock("expo-keep-awake", () => ({
  activateKeepAwakeAsync: jest.fn(async () => {}),
  deactivateKeepAwake: jest.fn(async () => {}),
}))

const showCheckout = (startDate?: number) => {
  // The spy must be in place before the screen is rendered, for it to catch the listeners that
  // turn calls later.
  const listen = jest.spyOn(AppState, "addEventListener")
  const checkout = openCheckout(startDate)
  const turn = (state: "active" | "background") => {
    // Set before the listeners run, so that one which reads the current state agrees with the
    // event it gets.
    AppState.currentState = state
    return act(async () =>
      listen.mock.calls.forEach(([event, listener]) => event === "change" && listener(state)),
    )
  }
  return {
    ...checkout,
    ...showCheckoutScreen(checkout.rootStore, checkout.cart),
    leaveApp: () => turn("background"),
    returnToApp: () => turn("active"),
  }
}

/**
 * The async form also lets promises settle between timers, which a chain of requests and delays
 * needs.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole("button", { name })))

beforeEach(() => {
  // The keep-awake mocks are made once for all tests, so their counts would carry over from one to
  // the next.
  jest.clearAllMocks()
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test("reserves by itself at the release, for whoever has asked for it", async () => {
  jest.spyOn(Math, "random").mockReturnValue(0.5)
  const { cart, count, getRoute, leave } = showCheckout(Date.now() + 3 * Time.SECOND)
  expect(screen.getByText(/^The tickets will be released in 00 : 00 : 03/)).toBeTruthy()
  await press("Auto-reserve tickets")
  expect(screen.getByText(/Do not leave this page/)).toBeTruthy()
  leave()
  // Leaving has only raised a question. Cancelling it keeps the screen, and with it the automatic
  // reservation.
  await press("Cancel")
  expect(getRoute()).toBe("checkoutScreen")

  // The release is 3 s away, so this stands 9 s past it with no request yet. Two seconds more
  // bring one: with the random value at 0.5, the reservation falls between 9 and 11 s after the
  // release.
  await pass(12 * Time.SECOND)
  expect(count(INIT)).toBe(0)
  await pass(2 * Time.SECOND)
  expect(count(INIT)).toBe(1)

  // A failed one can be tried again.
  await act(async () => cart.purchaseErrorHandler())
  expect(screen.getByRole("button", { name: "Confirm purchase" })).toBeEnabled()
})

test("offers the automatic reservation when the last ten minutes begin, and keeps the phone awake for it", async () => {
  const { leave } = showCheckout(Date.now() + 11 * Time.MINUTE)
  // After 59 s there are 10 min 1 s left, and no offer yet. Two seconds later 9 min 59 s are left,
  // and the button is there to be pressed.
  await pass(Time.MINUTE - Time.SECOND)
  expect(screen.queryByRole("button", { name: "Auto-reserve tickets" })).toBeNull()
  await pass(2 * Time.SECOND)
  // The offer alone does not keep the phone awake; accepting it does, until the screen is left.
  expect(activateKeepAwakeAsync).not.toHaveBeenCalled()

  await press("Auto-reserve tickets")
  expect(activateKeepAwakeAsync).toHaveBeenCalledTimes(1)
  expect(deactivateKeepAwake).not.toHaveBeenCalled()
  leave()
  await press("Leave checkout")
  expect(deactivateKeepAwake).toHaveBeenCalledTimes(1)
})

test("an automatic reservation waits, however far its release has moved", async () => {
  // Thirty days are about 2.59 billion ms, more than the 2,147,483,647 that a timer's delay can
  // hold. A single timer set for all of it would fire at once and reserve far too early.
  const { cart, count } = showCheckout(Date.now() + 30 * Time.DAY)
  // Set on the cart directly, since the button is not offered this long before a release.
  await act(async () => cart.setWillAutoReserveTickets())
  await pass(Time.MINUTE)
  expect(count(INIT)).toBe(0)
})

test("an automatic reservation that comes too early by the server's clock is tried again until the sale has begun", async () => {
  jest.spyOn(Math, "random").mockReturnValue(0)
  const { cart, count, responders } = showCheckout(Date.now() + 3 * Time.SECOND)
  // Kept so that the server can begin to sell later in the test.
  const reserve = responders[INIT]
  const metadata = { ticketTypeKey: "standard" }
  responders[INIT] = () => ({ status: 400, data: { error: { code: 102, message: "", metadata } } })
  await press("Auto-reserve tickets")
  await pass(20 * Time.SECOND)
  expect(screen.getByText(/^The tickets will be released in .*Do not leave this page/s)).toBeTruthy()
  const early = count(INIT)
  // At least three tries have been refused by now, while the screen still shows the countdown and
  // not an error.
  expect(early).toBeGreaterThan(2)

  responders[INIT] = reserve
  await pass(7 * Time.SECOND)
  // Exactly one more request: the first that succeeds ends the tries.
  expect([cart.session?.cartKey, count(INIT)]).toEqual(["reservation 1", early + 1])
})

test("reassures whoever waits, anew for each try", async () => {
  const { cart } = showCheckout()
  await press("Confirm purchase")
  // The first message comes between 4 and 6 s into the purchase, and by 14 s another has taken its
  // place.
  await pass(4 * Time.SECOND)
  expect(screen.queryByText(/Do not leave/)).toBeNull()
  await pass(2 * Time.SECOND)
  expect(screen.getByText(/We are checking/)).toBeTruthy()
  await pass(8 * Time.SECOND)
  expect(screen.getByText(/Hang tight/)).toBeTruthy()

  await act(async () => cart.cancelCurrentPurchase())
  await press("Confirm purchase")
  // The second try starts its wait from zero, although the first had already reached its later
  // message.
  expect(screen.queryByText(/Do not leave/)).toBeNull()
})

test("drops the question whether to leave with the purchase that it was about", async () => {
  const { cart, leave } = showCheckout()
  await press("Confirm purchase")
  leave()
  expect(screen.getByRole("button", { name: "Leave checkout" })).toBeTruthy()
  // The purchase fails while the question is still open. The next one must not begin with a
  // question about the last.
  await act(async () => cart.purchaseErrorHandler())
  await press("Confirm purchase")
  expect(screen.queryByRole("button", { name: "Leave checkout" })).toBeNull()
})

test("gives up no reservation at the first press, and then only once", async () => {
  const { count, leave } = showCheckout()
  await press("Confirm purchase")
  await pass(3 * Time.SECOND)
  // The back button and leave both only ask first, so neither sends a cancellation.
  await press("Back")
  expect(count(CANCEL)).toBe(0)
  await press("Cancel")
  leave()
  expect(count(CANCEL)).toBe(0)
  await press("Leave checkout")
  // A whole minute gives any repeated cancellation the time to show up in the count.
  await pass(Time.MINUTE)
  expect(count(CANCEL)).toBe(1)
})

test("has a restart of the app wait until its buyer has read the thanks and left", async () => {
  const { answer, cart, leave } = showCheckout()
  answer("completed")
  await press("Confirm purchase")
  await pass(5 * Time.SECOND)
  // The finished order still counts as an open change while the thanks are on screen; leaving is
  // what clears it.
  expect([cart.checkoutCompleted, openChanges.isEmpty()]).toEqual([true, false])
  leave()
  // Passing no time still runs what is due at once and lets promises settle.
  await pass(0)
  expect(openChanges.isEmpty()).toBe(true)
})

test("offers nothing that has been bought again, whichever way one leaves", async () => {
  const { answer, cart, getRoute, leave } = showCheckout()
  answer("completed")
  await press("Confirm purchase")
  await pass(5 * Time.SECOND)
  expect(cart.checkoutCompleted).toBe(true)
  leave()
  await pass(0)
  // The cart is emptied along with the completed mark, so the ticket list does not offer the same
  // purchase again.
  expect([getRoute(), cart.checkoutCompleted, cart.hasItems]).toEqual(["ticketTypes", false, false])
})

test("an order that ends while its buyer is in another app has been told once they are back", async () => {
  const { answer, cart, leaveApp, returnToApp } = showCheckout()
  answer("completed")
  await press("Confirm purchase")
  await leaveApp()
  await pass(5 * Time.SECOND)
  // The order completes in the background but goes no further, as nobody has seen it yet. The
  // return to the app moves it on to "over".
  expect(cart.order?.state).toBe("completed")
  await returnToApp()
  expect(cart.order?.state).toBe("over")
})

describe("what the organiser changes meanwhile", () => {
  const ACTIVITY = "get /v3/activities/activity/concert"

  /** An open checkout whose server sells anew from now on. */
  const showChangedCheckout = (
    startDate: number | undefined,
    changes: Parameters<typeof ticketTypeDto>[0],
  ) => {
    // The screen opens before the server's answer is replaced, so it starts with the old tickets
    // and learns of the changes only from a later request.
    const checkout = showCheckout(startDate)
    const ticketTypes = [ticketTypeDto(changes)]
    checkout.responders[ACTIVITY] = () => ({ data: activityDto({ ticketTypes }) })
    const visitOtherApp = async () => {
      await checkout.leaveApp()
      await checkout.returnToApp()
    }
    return { ...checkout, visitOtherApp }
  }

  // The two values are the ends of what Math.random gives, so they try the shortest and the
  // longest delay.
  test.each([0, 0.999])("brings an automatic reservation forward within 40 s (%d)", async (random) => {
    jest.spyOn(Math, "random").mockReturnValue(random)
    const release = Date.now() + 5 * Time.SECOND
    const { cart, count } = showChangedCheckout(Date.now() + 400 * Time.SECOND, { startDate: release })
    await press("Auto-reserve tickets")
    await pass(19 * Time.SECOND)
    expect(count(ACTIVITY)).toBe(0)
    // This reaches 19 + 2 = 21 s for the shortest delay and 19 + 21 = 40 s for the longest. By
    // then the new release at 5 s has been found and has passed, so the purchase starts at once
    // instead of at 400 s.
    await pass((random ? 21 : 2) * Time.SECOND)
    expect(cart.purchaseStatus).toBe("pending")
    await pass(2 * Time.MINUTE)
    // Once the purchase has begun, the activity is not asked for again.
    expect(count(ACTIVITY)).toBe(1)
  })

  test("shows on a return to the app, but not during a purchase", async () => {
    const { count, visitOtherApp } = showChangedCheckout(undefined, { price: 12_000 })
    await pass(2 * Time.MINUTE)
    // Without an automatic reservation, time alone fetches nothing; it takes a return to the app.
    expect(count(ACTIVITY)).toBe(0)
    await visitOtherApp()
    expect(screen.getAllByText("240 kr").length).toBeGreaterThan(0)

    await press("Confirm purchase")
    await visitOtherApp()
    // Still the one request from the first visit: the return during the purchase has added none.
    expect(count(ACTIVITY)).toBe(1)
  })

  test("counts down to a postponed release also after a failed purchase", async () => {
    const release = Date.now() + 10 * Time.SECOND
    const { cart, visitOtherApp } = showChangedCheckout(undefined, { startDate: release })
    // The failure comes first, to show that it does not keep the later return from bringing back
    // the countdown.
    await act(async () => cart.purchaseErrorHandler())
    await visitOtherApp()
    expect(screen.getByText(/^The tickets will be released in 00 : 00 : 10/)).toBeTruthy()
    // One second past the postponed release, the purchase can be confirmed again.
    await pass(11 * Time.SECOND)
    expect(screen.getByRole("button", { name: "Confirm purchase" })).toBeEnabled()
  })
})
