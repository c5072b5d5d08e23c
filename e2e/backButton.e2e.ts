import { useApp } from "./support/app"

const app = useApp()

const shown = (role: "button" | "combobox" | "heading", name: string) =>
  app.page.getByRole(role, { name, exact: true }).filter({ visible: true }).last()

test.each([
  ["a sheet within the screen", async () => shown("button", "Delete account").click()],
  [
    "a sheet over the navigation",
    async () => {
      await shown("button", "General").click()
      await shown("combobox", "Language").click()
    },
  ],
])("the back button closes %s first, and then leaves the screen", async (_, open) => {
  await app.openSignedIn()
  await shown("button", "Profile").click()
  await shown("button", "Settings").click()
  await open()
  const sheet = app.page.getByRole("dialog")
  await sheet.waitFor()
  await app.page.waitForTimeout(700) // until it has slid in
  const address = app.page.url()

  await app.page.goBack()
  await sheet.waitFor({ state: "hidden" })
  // The browser has gone back by then, and returns.
  await app.page.waitForURL(address)
  await app.page.goBack()
  await app.page.waitForURL((url) => url.href !== address)
})

test("each press of the back button takes one step through the checkout", async () => {
  await app.openSignedIn(undefined, "/activityDetail/spex-premiere")
  await shown("button", "Buy").click()
  await app.page.getByLabel("Balcony").getByRole("button", { name: "Increase" }).click()
  await shown("button", "Continue").click()
  await shown("heading", "Checkout").waitFor()

  await app.page.goBack()
  await app.page.waitForURL("**/ticketTypes")
  await shown("heading", "Purchase tickets").waitFor()
  await app.page.goBack()
  await app.page.waitForURL("**/activityDetail/spex-premiere")
  await shown("button", "Buy").waitFor()
})

test.each([
  ["a checkout", "/activityDetail/spex-premiere", "Buy"],
  ["the profile", "/home", "Profile"],
])("after a link has closed %s, the back button leads to the page beneath", async (_, page, name) => {
  await app.openSignedIn(undefined, page)
  await shown("button", name).click()
  await app.page.waitForURL((url) => url.pathname !== page)
  await app.page.evaluate(() => window.kivo.links.open("https://link.kivo.example/activityDetail/club-night"))
  await app.page.waitForURL("**/activityDetail/club-night")
  await app.page.getByText("From 60 kr").last().waitFor()

  await app.page.goBack()
  await app.page.waitForURL(`**${page}`)
  await shown("button", name).waitFor()
})
