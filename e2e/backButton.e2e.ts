/*
 * Checks what the browser's back button does to sheets, checkout steps, pages opened by links, and
 * pages that were there before a reload. The tests build up a history with presses and `openLink`,
 * then go back one step at a time and compare the address, the visible page or both. Where a sheet
 * or page slides in, a fixed wait of 700 ms lets it arrive before the next step.
 */
import { useApp } from "./support/app"

const app = useApp()

/**
 * Pages beneath the current one can hold the same names, so hidden matches are dropped and the
 * last visible one in the document is taken.
 */
const shown = (role: "button" | "combobox" | "heading", name: string) =>
  app.page.getByRole(role, { name, exact: true }).filter({ visible: true }).last()

/**
 * Opens the link inside the running app instead of loading a new page, so the history built up so
 * far is kept. The pattern compares only the end of the address, which lets the host differ.
 */
const openLink = async (path: string) => {
  await app.page.evaluate((url) => window.kivo.links.open(url), `https://link.kivo.example${path}`)
  await app.page.waitForURL(`**${path}`)
}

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
  // Taken while the sheet is open: the first step back must end at this same address, and the
  // second at a different one.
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

// In the second row, "Profile" leads away from `/home`, and the link then opens an event. One step
// back must give `/home`, not the profile.
test.each([
  ["a checkout", "/activityDetail/spex-premiere", "Buy"],
  ["the profile", "/home", "Profile"],
])("after a link has closed %s, the back button leads to the page beneath", async (_, page, name) => {
  await app.openSignedIn(undefined, page)
  await shown("button", name).click()
  await app.page.waitForURL((url) => url.pathname !== page)
  await openLink("/activityDetail/club-night")
  await app.page.getByText("From 60 kr").last().waitFor()

  await app.page.goBack()
  await app.page.waitForURL(`**${page}`)
  await shown("button", name).waitFor()
})

const event = "/activityDetail/club-night"
const membership = "/membership/choir-singer"

// A step with a leading slash is opened as a link, and the others are pressed by name. `back` runs
// from the latest page to the earliest. In the fourth row the link closes what "Become a member"
// opened, so the first step back shows the membership and the second `/home`.
test.each([
  { start: "/home", steps: [membership, event], back: [membership, "/home"] },
  { start: "/home", steps: [event, "/company/pixelverket"], back: [event, "/home"] },
  { start: "/home", steps: ["Events", "Offers", "Home"], back: ["/offersExplorer", "/activities", "/home"] },
  { start: "/home", steps: [membership, "Become a member", event], back: [membership, "/home"] },
  { start: "/activities", steps: ["Profile", event], back: ["/activities"] },
  { start: event, steps: ["Buy", membership], back: [event] },
])("from $start through $steps, the back button shows $back before it leaves the app", async (journey) => {
  await app.openSignedIn(undefined, journey.start)
  for (const step of journey.steps) {
    if (step.startsWith("/")) await openLink(step)
    else await app.shown(/^(Events|Offers|Home)$/.test(step) ? "tab" : "button", step).click()
    await app.page.waitForTimeout(700) // until the page has slid in
  }
  // A new browser page starts at `about:blank`, so arriving there right after the last path shows
  // that no extra entries were left in the history.
  for (const path of [...journey.back, "about:blank"]) {
    await app.page.goBack()
    await app.page.waitForURL((url) => url.href.endsWith(path))
    await app.page.waitForTimeout(700)
  }
})

test("after a reload, the back button passes over pages that only their address is left of", async () => {
  await app.openSignedIn(undefined, "/offersExplorer")
  await app.tab("Offers").waitFor()
  await shown("button", "Notifications").click()
  await app.page.waitForURL("**/notifications")
  // A reload discards what the page held in memory, while the browser keeps the addresses of its
  // history.
  await app.page.reload()
  await shown("heading", "Notifications").waitFor()
  await app.page.goBack()
  await app.page.waitForURL("**/offersExplorer")
  // The address could change without its page being shown, so the selected tab is checked too.
  await app.page.getByRole("tab", { name: "Offers", selected: true }).waitFor()
})
