/*
 * Buys a ticket through payments that go wrong, and deletes a saved card after a refusal. The
 * first test ends by asking the server which purchases it holds, since the page alone can't show
 * that a student paid just once. The second presses by position instead of by name, to find out
 * what lies under the pointer after a card has gone.
 */
import { useApp } from "./support/app"
import { checkoutSteps } from "./support/checkoutSteps"
import { eventually } from "./support/eventually"

const app = useApp()
const { button, press, tab } = app
const { addTicket, chooseCard } = checkoutSteps(app)

const CARDS = "/student-app/v3/stripe/cards"

test("a student buys a ticket, although a card is declined and the answer about the next gets lost", async () => {
  await app.control.setProcessingTime(0)
  await app.openSignedIn()
  await tab("Events").click()
  await button(/^Premiere: Pirates of Fyris, /).click()
  await press("Buy")
  await addTicket("Balcony")
  await press("Continue")
  await press("Reserve ticket")

  await button("Payment method: •••• 4242").waitFor()
  await chooseCard("0002")
  await press("Complete purchase")
  await app.text(/^Your card was declined/).waitFor()

  await chooseCard("1111")
  // fetch lets the payment reach its provider and waits for the answer, then abort keeps that
  // answer from the app. With abort alone nothing would have been paid.
  await app.page.route("**/payment-provider/confirm", async (payment) => {
    await payment.fetch()
    await payment.abort()
  })
  await press("Complete purchase")
  await app.text(/Thank you for your purchase!/).waitFor()
  await press("View event")
  await press("View your tickets")
  await app.text(/Balcony/).waitFor()
  const purchases = await app.control.purchases()
  expect(purchases.map(({ status }) => status)).toEqual(["completed"])
})

test("a saved card stays in view until it has really been deleted", async () => {
  await app.openSignedIn()
  await press("Profile")
  await press("Settings")
  await press("Kivo Pay")
  await app.control.replyWith({ method: "DELETE", path: `${CARDS}/card/*`, status: 400 })
  await press("Remove Visa 4242")
  await app.text(/^Something went wrong/).waitFor()

  // Measured while the button exists, as it leaves together with its card. The refusal above is
  // used up, so the next press deletes.
  const { x, y, width, height } = (await button("Remove Visa 4242").boundingBox())!
  const pressThere = () => app.page.mouse.click(x + width / 2, y + height / 2)
  await pressThere()
  await eventually(async () => expect(await button(/^Remove /).count()).toBe(1))
  await pressThere() // The next card has moved up to there.
  // Gives a wrongly started deletion of the second card the time to show.
  await app.page.waitForTimeout(500)
  await button("Remove Mastercard 4444").waitFor()
})
