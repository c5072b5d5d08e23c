import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { button, press } = app

const CARDS = "/student-app/v3/stripe/cards"

test("a saved card stays in view until it has really been deleted", async () => {
  await app.openSignedIn()
  await press("profile")
  await press("Settings")
  await press("Kivo Pay")
  await app.control.replyWith({ method: "DELETE", path: `${CARDS}/card/*`, status: 500 })
  await press("Remove Visa 4242")
  await app.page.getByText("Something went wrong").waitFor()
  await press("Remove Visa 4242")
  await eventually(async () => expect(await button(/^Remove /).count()).toBe(1))
  await button("Remove Mastercard 4444").waitFor()
})
