/*
 * Follows single offers from their page to their use: saving, sharing, redeeming, taking a code to
 * a website, and being turned away for a missing membership or verification. Most tests open an
 * offer by its path as a certain student, since what the page allows depends on who is signed in.
 * Two more come from a company's side and let a request fail once, so that Refresh has something
 * to mend.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { press } = app

const OFFERS = "/student-app/v5/offers"

test("a student saves and shares an offer, and redeems it once a day", async () => {
  const { page } = app
  await page.addInitScript(() => {
    navigator.share = (content) => {
      document.title = content?.text ?? ""
      return Promise.resolve()
    }
  })
  await app.openSignedIn("ada@kivo.test", "/offer/angan-coffee")
  await app.heading("Refill for free, all day").waitFor()
  await press("Save offer")
  await press("Share offer")
  await eventually(async () => expect(await page.title()).toContain("Check out this offer in Kivo: http"))

  await press("Redeem")
  await app.text("Offer successfully redeemed").waitFor()
  await app.text(/^Redeemable again/).waitFor()
  await press("Back")
  await press("Redeem")
  await app.text(/^You can redeem this offer again/).waitFor()
  // The second press reaches the server too, so the log holds two requests although the offer was
  // redeemed once.
  expect(await app.control.requests(`${OFFERS}/angan-coffee/consume`)).toHaveLength(2)
})

test("a student takes a discount code along to a website", async () => {
  const { page } = app
  await page.context().grantPermissions(["clipboard-read", "clipboard-write"])
  await app.openSignedIn("ada@kivo.test", "/offer/talvenor-night-train")
  await press("Get discount code")
  const code = await app.text(/^SNOW/).textContent()
  // Listening starts before the press, or a quickly opened page would be missed. It is awaited
  // only after the press, because until then nothing would open one.
  const website = page.context().waitForEvent("page")
  await press("Copy & Continue")
  await website
  // The new page has taken the focus, and the browser lets only a focused page read the clipboard.
  await page.bringToFront()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code)
})

test("who can't use an offer learns what it asks for", async () => {
  const { page } = app
  await app.openSignedIn("ada@kivo.test", "/offer/data-hoodie")
  await press("Get discount code")
  await page.getByRole("dialog").getByText("Missing membership").waitFor()
})

test("an unverified student is asked for a student address", async () => {
  await app.openSignedIn("freja@kivo.test", "/offer/korvex-headphones")
  await press("View offer")
  await app.page.getByRole("dialog").getByText("Verification needed").waitFor()
})

test("a company's page leads to its offers", async () => {
  await app.openSignedIn("ada@kivo.test", "/company/angan-kaffebar")
  // Set once the company's page is open, so the refusal meets the offer's own request after the
  // press, and Refresh gets the real answer.
  await app.control.replyWith({ method: "GET", path: `${OFFERS}/angan-coffee`, status: 400 })
  await press(/^Refill for free/)
  await press("Refresh")
  await app.button("Redeem").waitFor()
  await app.heading("Refill for free, all day").waitFor()
})

test("a code of somebody without offers leaves a way on and a way back, also when they fail to load", async () => {
  // This list is fetched by POST, so a refusal for GET wouldn't match it.
  const path = "/student-app/v5/companies/havsro-medtech/offers"
  await app.control.replyWith({ method: "POST", path, status: 400 })
  await app.openSignedIn("ada@kivo.test", "/offers/havsro-medtech/company")
  await app.alert("Something went wrong").waitFor()
  await press("Refresh")
  await app.text("No offers found").waitFor()
  await press("Back")
  await app.heading("Select offer").waitFor({ state: "detached" })
})
