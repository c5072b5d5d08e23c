/*
 * Cuts the browser's connection at chosen moments and checks what the app can still open. What
 * counts is what was loaded before the cut: the list of tickets, the code of their screens, or
 * neither. Each test therefore waits for a certain thing to arrive before it goes offline.
 */
import { useApp } from "./support/app"
import { openScreen } from "./support/everyScreen"

const app = useApp()
const { button, heading, press } = app

const setOffline = (isOffline: boolean) => app.page.context().setOffline(isOffline)
const ticket = () => button(/^Klubbkväll på Kajplats/)

test("a screen that can't be loaded leads back, and opens by itself once the connection is back", async () => {
  await app.openSignedIn()
  await press("Profile")
  await ticket().waitFor()
  await setOffline(true)
  await ticket().click()
  await app.alert("lost internet connection").waitFor()
  await press("Back")
  await ticket().click()
  await app.alert("lost internet connection").waitFor()
  // Nothing is pressed after this: the screen opened in vain has to load by itself.
  await setOffline(false)
  await heading("Tickets").waitFor()
})

test("a ticket and its code open without a connection, though nobody has opened one yet", async () => {
  await app.openSignedIn()
  await press("Profile")
  await ticket().waitFor()
  // The codes' screen comes before this one.
  await app.page.waitForResponse(/OfferDetailScreen/)
  await setOffline(true)
  await ticket().click()
  await app.page.getByLabel("QR code").filter({ visible: true }).first().click()
  await button("Close").waitFor()
})

test("tickets that nobody has loaded say so without a connection, and come with it", async () => {
  await app.openSignedIn()
  // This tab is chosen over the profile because the profile's list would load the tickets, and the
  // test needs them unknown. openScreen goes straight to the ticket for the same reason.
  await app.tab("Events").click()
  await app.page.waitForResponse(/OfferDetailScreen/)
  await setOffline(true)
  await openScreen(app, "ticketStack", { screen: "ticketScreen", params: { activityKey: "club-night" } })
  await app.alert("Something went wrong").waitFor()
  await setOffline(false)
  await app.page.getByLabel("QR code").filter({ visible: true }).first().waitFor()
})
