import { useApp } from "./support/app"
import { readQrCode } from "./support/readQrCode"

const app = useApp()
const { button, field, heading, press } = app

const OTTO = "otto@kivo.test"
const TRANSFER = "/student-app/v3/tickets/ticket-ada-club-2/transfer"

const codes = () => app.page.getByLabel("QR code").filter({ visible: true })

test("a student shows a ticket at the door, and gives the other one to a friend", async () => {
  await app.openSignedIn()
  await app.tab("Events").click()
  await press("Profile")
  await button(/^Klubbkväll på Kajplats/).dblclick()
  await heading("Tickets").waitFor()

  await codes().first().click()
  const { text } = await readQrCode(codes().last())
  expect(text).toBe("ticket-ada-club-1")
  await press("Close")

  await press("Transfer ticket")
  await app.control.replyWith({ method: "POST", path: TRANSFER, status: 500 })
  await field("Email address").fill(` ${OTTO}`)
  await press("Send")
  await app.alert("Something went wrong").waitFor()
  await app.control.replyWith({ method: "POST", path: TRANSFER, delayMs: 500 })
  await app.control.forgetRequests()
  await press("Send")
  await field("Email address").press("Enter")
  await app.page.getByText("Transferred", { exact: true }).waitFor()
  const sent = await app.control.requests(TRANSFER)
  expect(sent.map(({ body }) => body)).toEqual([{ email: OTTO }])

  await app.page.context().setStorageState({ cookies: [], origins: [] })
  await app.openSignedIn(OTTO, "/ticket/club-night")
  await app.page.getByText("Ticket 2 of 2").waitFor()
})

test("tickets stay when they can't be loaded again", async () => {
  await app.openSignedIn(undefined, "/ticket/club-night")
  await codes().first().waitFor()
  const path = "/student-app/v4/tickets/by-activity"
  await app.control.replyWith({ method: "GET", path, status: 500, times: 9 })
  await app.control.forgetRequests()
  await codes().first().click()
  const reply = app.page.waitForResponse((response) => response.url().includes("by-activity"))
  await press("Close")
  expect((await reply).status()).toBe(500)
  await app.page.waitForTimeout(300) // They would go only now.
  expect(await codes().count()).toBe(2)
})

test("held tickets open the door after a restart without a connection, but not for whoever comes next", async () => {
  const { page } = app
  const server = /\/(student-app|auth|identitytoolkit.*|securetoken.*)\//
  const restartOffline = async () => {
    await page.context().route(server, (route) => route.abort())
    await app.open()
  }
  await app.atStart((kivo) => {
    if (sessionStorage.isOffline) kivo.network.set(false)
  })
  await app.openSignedIn(undefined, "/ticket/club-night")
  await codes().first().waitFor()

  await page.evaluate(() => (sessionStorage.isOffline = "yes"))
  await restartOffline()
  await press("Continue")
  await button(/^Klubbkväll på Kajplats/).waitFor()
  await press("Back")
  await press("View your tickets")
  await press(/^Klubbkväll på Kajplats/)
  await codes().first().click()
  await button("Close").waitFor()
  const { text } = await readQrCode(codes().last())
  expect(text).toBe("ticket-ada-club-1")

  // The code stays on the screen while the app takes up its work again.
  await page.context().unroute(server)
  await page.evaluate(() => {
    delete sessionStorage.isOffline
    window.kivo.network.set(true)
  })
  await press("Close")
  await button("Transfer ticket").waitFor()
  await press("Back")
  await app.tabs().waitFor()

  await press("Profile")
  await press("Settings")
  await page.evaluate(() => window.kivo.network.set(false))
  await page.context().route(server, (route) => route.abort())
  await press("Log out")
  await button("Sign in").waitFor()
  expect(await page.evaluate(() => localStorage["root-v1"])).not.toContain("ticket-ada")
})
