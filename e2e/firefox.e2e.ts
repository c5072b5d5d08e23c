/*
 * Runs two journeys in Firefox whose main concern is the browser's history: a purchase and a
 * sign-up. Each goes forward through the app's own buttons and back through the browser, and
 * checks where the student lands. The group is skipped where no Firefox is found.
 */
import { useApp } from "./support/app"
import { checkoutSteps } from "./support/checkoutSteps"
import { findBrowser } from "./support/findBrowser"
import { launchFirefox } from "./support/launchFirefox"
import { signUpSteps } from "./support/signUpSteps"

// `npm test` says so where there is none.
const describeInFirefox = findBrowser("firefox") ? describe : describe.skip

describeInFirefox("in Firefox", () => {
  const app = useApp([], launchFirefox)
  const { addTicket } = checkoutSteps(app)
  const { choose, chooseTalmu, start, tickSubjectArea } = signUpSteps(app)
  const { button, heading, press } = app

  // Waits for the address as well, whose beginning may be anything.
  const goBackTo = async (path: string) => {
    await app.page.goBack()
    await app.page.waitForURL(`**${path}`)
  }

  test("a student signs in and buys a ticket, and the back button takes one step at a time", async () => {
    await app.control.setProcessingTime(0)
    await app.open("/activityDetail/spex-premiere")
    await app.signIn()
    await press("Buy")
    await addTicket("Balcony")
    await press("Continue")
    await heading("Checkout").waitFor()
    await goBackTo("/ticketTypes")
    // No ticket is added again: the choice must have outlived the way back.
    await press("Continue")
    await press("Reserve ticket")

    await press("Payment method: •••• 4242")
    await heading("Payment method").waitFor()
    // The first step back closes the payment method alone. The second, from the checkout, raises a
    // question, and Cancel must leave the purchase open to be completed.
    await app.page.goBack()
    await heading("Payment method").waitFor({ state: "detached" })
    await app.page.goBack()
    await press("Cancel")
    await press("Complete purchase")
    await app.text(/^Payment successful/).waitFor()

    // After paying, one step leads past the checkout and the ticket types to the event. Home lies
    // beneath it, although the test opened the event directly.
    await goBackTo("/activityDetail/spex-premiere")
    await button("Buy").waitFor()
    await goBackTo("/home")
    expect((await app.control.purchases()).map(({ status }) => status)).toEqual(["completed"])
  })
  test("the back button leads back through the sign-up", async () => {
    await app.open()
    await start()
    await chooseTalmu()
    await press("Next")
    await choose("Semester", "3")
    await press("Next")
    await tickSubjectArea()
    await press("Next")
    await heading("Enter your personal details").waitFor()
    await app.page.goBack()
    await heading("What are your subjects?").waitFor()
  })
})
