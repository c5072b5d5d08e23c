/*
 * Puts a new release on the server while a page of the earlier one is open, then opens a screen
 * whose code that page hasn't loaded. The app should load itself anew, but not endlessly, and not
 * while a text or held tickets would be lost. replaceRelease or hand-made routes play the server.
 * They are set up after signing in, so the page itself starts from the earlier release.
 */
import { useApp } from "./support/app"
import { checkoutSteps } from "./support/checkoutSteps"
import { openScreen } from "./support/everyScreen"
import { replaceRelease } from "./support/replaceRelease"

const app = useApp()
const { button, heading, press } = app

const openCompany = () => openScreen(app, "companyProfile", { companyKey: "nordljus-energi" })
const reloadLater = () => app.alert("Finish what you have begun first")

/** A page that never rests loads no code ahead. */
beforeEach(() =>
  app.page.addInitScript(() => {
    // The callback is never called, so code meant for idle moments isn't fetched. Had it been, the
    // screens below would open without asking the server.
    window.requestIdleCallback = () => 0
  }),
)

describe("A page that was open over a release", () => {
  it.each(["nothing", "another file"] as const)(
    "opens a ticket by loading itself anew, where the server has %s in place of the earlier code",
    async (gone) => {
      await app.openSignedIn()
      await press("Profile")
      await button(/^Klubbkväll på Kajplats/).waitFor()
      await replaceRelease(app.page, gone)
      await press(/^Klubbkväll på Kajplats/)
      await app.page.getByLabel("QR code").filter({ visible: true }).first().waitFor()
    },
  )

  it("does so again after the earlier release was back for a while", async () => {
    await app.openSignedIn()
    await replaceRelease(app.page)
    await openCompany()
    await heading("Nordljus Energi").waitFor()

    // With the routes gone the server gives out the earlier release again, and opening the app
    // starts from that.
    await app.page.unrouteAll()
    await app.open()
    await app.tabs().waitFor()
    await replaceRelease(app.page)
    await openCompany()
    await heading("Nordljus Energi").waitFor()
  })

  it("tries that once, where a cache on the way goes on giving out the earlier page", async () => {
    await app.openSignedIn()
    await press("Profile")
    await button(/^Klubbkväll på Kajplats/).waitFor()
    await app.page.route(/ticketStackScreens/, (route) => route.fulfill({ status: 404 }))
    // Matches the bare address only: asking there shows a newer page, while loading a deeper path
    // still gives the earlier one.
    await app.page.route(`${app.url}/`, (route) => route.fulfill({ body: "A newer page" }))
    let loads = 0
    // Counting starts after the sign-in, so only the app's own reloads are in it.
    app.page.on("domcontentloaded", () => loads++)

    await press(/^Klubbkväll på Kajplats/)
    await app.alert("This part of Kivo can't be loaded right now").waitFor()
    expect(loads).toBe(1)
  })

  it("stops doing so where two servers give out different releases in turn", async () => {
    await app.openSignedIn()
    const names = ["/main-", "/main-new-"]
    let loads = 0
    await app.page.route(`${app.url}/**`, async (route) => {
      const request = route.request()
      const { pathname } = new URL(request.url())
      if (pathname.includes("CompanyDetail")) return route.fulfill({ status: 404 })
      // Scripts asked for under the new name are fetched under the old one, as the server has only
      // those.
      if (request.isNavigationRequest()) loads++
      else if (pathname !== "/") return route.continue({ url: request.url().replace(names[1]!, names[0]!) })
      const response = await route.fetch()
      // Page loads alternate, and a mere look at the address gets the release that isn't open.
      // Before any reload, loads is 0 and the look gives names[1]; the first reload makes it 1 and
      // gets names[1] too, after which the look gives names[0]. So there is always a different
      // release to reload for, and only the app's own limit ends it.
      const name = names[(request.isNavigationRequest() ? loads : loads + 1) % 2]!
      return route.fulfill({ response, body: (await response.text()).replace(names[0]!, name) })
    })
    await openCompany()
    // Three page loads come first.
    await app.alert("This part of Kivo can't be loaded right now").waitFor({ timeout: 120_000 })
    expect(loads).toBe(3)
  })

  it("stays while a text is being written", async () => {
    await app.openSignedIn("ada@kivo.test", "/activityPost/hackathon/hackathon-prizes")
    const comment = app.page.getByPlaceholder("Comment on post")
    await comment.fill("Is there a prize for the best soup?")
    await replaceRelease(app.page)
    await openCompany()
    await reloadLater().waitFor()

    await press("Back")
    expect(await comment.inputValue()).toBe("Is there a prize for the best soup?")
    await press("Send")
    await app.text("Is there a prize for the best soup?").waitFor()
    // With the comment sent nothing is left to lose, so the same step now reloads and arrives.
    await openCompany()
    await heading("Nordljus Energi").waitFor()
  })

  it("stays while tickets are held in the checkout", async () => {
    await app.openSignedIn("ada@kivo.test", "/activityDetail/spex-premiere")
    await press("Buy")
    await checkoutSteps(app).addTicket("Balcony")
    await press("Continue")
    await press("Reserve ticket")
    await button("Payment method: •••• 4242").waitFor()
    await replaceRelease(app.page)
    // The code of this screen is gone as well, which would call for a reload in the middle of the
    // purchase. The purchase is then completed on the same page.
    await openScreen(app, "termsAndConditions")
    await reloadLater().waitFor()

    await press("Back")
    await press("Complete purchase")
    await app.text(/Thank you for your purchase!/).waitFor()
  })
})
