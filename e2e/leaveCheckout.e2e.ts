/*
 * Drives the app through the ways a checkout can be left: while a payment or a free order is still
 * running, and while a reservation waits for payment. The tests reach such a state through the
 * screens, using the server's timing set by `app.control`, and then leave by a link, a banner, the
 * browser's history, a reload, a closed tab or a sign-out. What the screen says is then held
 * against the purchase statuses on the server. Timings, delayed replies and routes have to be set
 * before the press that they are meant to affect.
 */
import { useApp } from "./support/app"
import { checkoutSteps } from "./support/checkoutSteps"
import { eventually } from "./support/eventually"
import type { Visitor } from "./support/visitorOf"

const app = useApp()
const { button, heading, press } = app

const CONFIRM = "/payment-provider/confirm"
const MAY_I_LEAVE = "Are you sure you want to leave checkout?"

/**
 * Comparing the whole list checks the number of purchases too: `["completed"]` fails if a second
 * purchase was made.
 */
const statuses = async () => (await app.control.purchases()).map(({ status }) => status)

/**
 * Returns once the payment step shows the saved card. Callers rely on this: they expect
 * `awaitingPayment` straight afterwards, without retrying.
 */
const reserve = async (visitor: Visitor) => {
  await visitor.press("Buy")
  await checkoutSteps(visitor).addTicket("Balcony")
  await visitor.press("Continue")
  await visitor.press("Reserve ticket")
  await visitor.button("Payment method: •••• 4242").waitFor()
}

const openReservation = async () => {
  await app.control.setProcessingTime(0)
  await app.openSignedIn(undefined, "/activityDetail/spex-premiere")
  await reserve(app)
}

/** What a long press on the browser's back button offers. */
const goTwoBack = async () => {
  // Playwright's own `goBack` moves one entry, so the leap goes through the DevTools protocol,
  // which Chromium offers. With `currentIndex` 3 it lands on entry 1. At least two earlier entries
  // have to exist, or reading `id` throws.
  const browser = await app.page.context().newCDPSession(app.page)
  const { currentIndex, entries } = await browser.send("Page.getNavigationHistory")
  await browser.send("Page.navigateToHistoryEntry", { entryId: entries[currentIndex - 2]!.id })
}

test("whoever leaves while paying hears how it ends, and can't buy the same again before", async () => {
  await openReservation()
  // Holds the reply for 12 seconds, long enough to leave the checkout and get as far as the second
  // one while the first payment is still open.
  await app.control.replyWith({ method: "POST", path: CONFIRM, delayMs: 12_000 })
  await press("Complete purchase")
  await press("Back")
  await app.page.getByText(/^Your payment is being confirmed/).waitFor()
  await press("Leave checkout")
  await heading("Purchase tickets").waitFor()
  await press("Back")

  await press("Buy")
  await checkoutSteps(app).addTicket("Balcony")
  await press("Continue")
  await app.page.getByText(/^Your last payment is still being confirmed/).waitFor()
  // `isDisabled` looks once and doesn't wait, so the message above has to be there first.
  expect(await button("Reserve ticket").isDisabled()).toBe(true)

  // The result reaches the visitor in the second checkout, though the payment belongs to the one
  // they left.
  await heading("Payment successful").waitFor()
  await press("Got it!")
  expect(await statuses()).toEqual(["completed"])
  // The block ends with the payment. The button may take a moment to follow, hence the retries.
  await eventually(async () => expect(await button("Reserve ticket").isEnabled()).toBe(true))
})

/** As phones end the app while the bank's own is in front. */
const endApp = async (nextPath: string) => {
  // Has to be in place before the navigation: a page that asks on `beforeunload` stays until the
  // question is answered, and accepting it lets the page go.
  app.page.on("dialog", (question) => question.accept())
  await app.open(nextPath)
}

test("whoever starts the app anew while paying is told how it went, and isn't charged twice", async () => {
  await openReservation()
  // `fetch` passes the request on to the server, but the route isn't fulfilled, so the page goes
  // on waiting for an answer. The payment goes through without the app hearing of it.
  await app.page.route(`**${CONFIRM}`, (payment) => void payment.fetch())
  await press("Complete purchase")
  // The server has to be done before the app ends. What is tested is that the app finds out
  // afterwards.
  await eventually(async () => expect(await statuses()).toEqual(["completed"]))

  const status = "/student-app/v3/purchase/status"
  // Three failed answers keep the new start of the app in doubt long enough to see the message and
  // the disabled button. Later questions get the real status, and the success follows.
  await app.control.replyWith({ method: "POST", path: status, status: 500, times: 3 })
  await endApp("/activityDetail/spex-premiere")
  await press("Buy")
  await checkoutSteps(app).addTicket("Balcony")
  await press("Continue")
  await app.page.getByText(/^Your last payment is still being confirmed/).waitFor()
  expect(await button("Reserve ticket").isDisabled()).toBe(true)
  await heading("Payment successful").waitFor()
})

test("a payment that the bank still approves when the app ends brings the ticket", async () => {
  await openReservation()
  await app.control.setApprovalTime(8000)
  await app.page.route(`**${CONFIRM}`, (payment) => void payment.fetch())
  await press("Complete purchase")
  // Ending the app before the server has recorded the payment could cut off the request itself, so
  // the test waits for `paidAt`.
  await eventually(async () => expect((await app.control.purchases())[0]!.paidAt).not.toBeNull())
  await endApp("/activityDetail/spex-premiere")
  // Nothing is pressed after the restart: the app has to bring up the result on its own.
  await heading("Payment successful").waitFor()
  await press("Got it!")
  await press("View your tickets")
  await app.text(/Balcony/).waitFor()
  expect(await statuses()).toEqual(["completed"])
})

test("a free order that the shop still works on when the app ends goes through", async () => {
  // 10 * 60_000 ms is ten minutes, so the order stays `initiated` until `finishOrders` ends it
  // further down.
  await app.control.setProcessingTime(10 * 60_000)
  await app.openSignedIn(undefined, "/activityDetail/open-stage")
  const orderTable = async () => {
    await press(/^(Buy|Get)/)
    await checkoutSteps(app).addTicket("Table")
    await press("Continue")
  }
  await orderTable()
  await press("Reserve ticket")
  // The order has to have reached the server before the app ends.
  await eventually(async () => expect(await statuses()).toEqual(["initiated"]))
  await endApp("/activityDetail/open-stage")
  await orderTable()
  await app.page.getByText(/^Your last order is still being confirmed/).waitFor()
  // Comes after the message was seen, since a finished order would no longer show it.
  await app.control.finishOrders()
  await heading("Your order went through").waitFor()
  expect(await statuses()).toEqual(["completed"])
})

/**
 * Hands the link to the running app. Loading the address instead would start the app anew and lose
 * the open checkout. The URL goes in as an argument because the function runs in the browser and
 * can't see variables of the test.
 */
const openLink = (path: string) =>
  app.page.evaluate((url) => window.kivo.links.open(url), `https://link.kivo.example/${path}`)

const pressBanner = async () => {
  await app.control.notify({ email: "ada@kivo.test", eventType: "membership_invitation_created" })
  await app.alert("invited you").click()
}

test.each([
  ["a link to a tab", () => openLink("memberships")],
  ["a link to a page above the tabs", () => openLink("notifications")],
  ["a banner that leads to another checkout", pressBanner],
  ["the browser's back button", () => app.page.goBack()],
  ["a leap through the browser's history", goTwoBack],
])("%s asks before it gives up a reservation, and then goes where it would have gone", async (_, go) => {
  // `go` runs twice, first refused and then confirmed, so each way in the table has to work a
  // second time from the same page.
  await openReservation()
  const address = app.page.url()
  await go()
  await heading(MAY_I_LEAVE).waitFor()
  await press("Cancel")
  await heading(MAY_I_LEAVE).waitFor({ state: "detached" })
  // Refusing must leave both the address and the purchase as they were, also where the browser's
  // history had already begun to move.
  expect([app.page.url(), await statuses()]).toEqual([address, ["awaitingPayment"]])

  await go()
  await press("Leave checkout")
  // The ways lead to different pages, so the test asks just that the address has changed.
  await app.page.waitForURL((url) => url.href !== address)
  await eventually(async () => expect(await statuses()).toEqual(["canceledByUser"]))
})

test("the browser asks before it loads the page of a reservation anew", async () => {
  await openReservation()
  // Starts listening before the reload, as the dialog could otherwise open unnoticed.
  const question = app.page.waitForEvent("dialog")
  // Not awaited, because the reload hangs on the question that the test has yet to answer. The
  // empty `catch` keeps a broken-off call from failing the test.
  void app.page.evaluate(() => window.location.reload()).catch(() => {})
  const dialog = await question
  expect(dialog.type()).toBe("beforeunload")
  await dialog.dismiss()
  await press("Back")
  await heading(MAY_I_LEAVE).waitFor()
  expect(await statuses()).toEqual(["awaitingPayment"])
})

test("a second tab leaves the first one's reservation alone until that tab has gone", async () => {
  await openReservation()
  // A page of the same context shares cookies and storage with the first, as a second tab does.
  const second = await app.page.context().newPage()
  await second.goto(app.url)
  await second.getByRole("tablist").last().waitFor()
  // A wrong cancellation would give no sign to wait for, so it gets a second to happen.
  await second.waitForTimeout(1000)
  expect(await statuses()).toEqual(["awaitingPayment"])

  await app.page.close()
  await eventually(async () => expect(await statuses()).toEqual(["canceledByUser"]))
})

test("signing out gives up an open reservation, and shows the next student no cards of the former one", async () => {
  await app.control.setProcessingTime(0)
  await app.openSignedIn()
  const openActivity = () =>
    app.page.evaluate(() =>
      window.kivo.navigation?.navigate("activityDetail", { activityKey: "spex-premiere" }),
    )
  // The settings are opened first so that their "Log out" button stays in the document beneath the
  // checkout. It can't be clicked there as a user would, so the click is dispatched to the hidden
  // button.
  await app.page.evaluate(() => window.kivo.navigation?.navigate("settingsStack", { screen: "settingsMenu" }))
  await openActivity()
  await reserve(app)
  await press("Payment method: •••• 4242")
  // A locator searches anew at each use, so the same one later looks for the card in the second
  // student's checkout.
  const card = app.page.getByRole("radio", { name: "4242" })
  await card.waitFor()
  // Nothing that leads there opens above the checkout.
  await app.page.getByRole("button", { name: "Log out", includeHidden: true }).dispatchEvent("click")
  await button("Sign in").waitFor()
  await eventually(async () => expect(await statuses()).toEqual(["canceledByUser"]))

  await app.signIn("otto@kivo.test")
  await app.tabs().waitFor()
  await openActivity()
  await press("Buy")
  await checkoutSteps(app).addTicket("Balcony")
  expect(await card.count()).toBe(0)
})
