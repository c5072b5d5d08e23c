/*
 * Follows a student's tickets from the list to the code at the door and on to a friend. Most of it
 * is about what goes wrong on the way: replies that fail, come late or get lost. Failures are set
 * either on the server through `app.control` or in the browser through `page.route`, and always
 * before the press that should meet them.
 */
import { useApp } from "./support/app"
import { readQrCode } from "./support/readQrCode"

const app = useApp()
const { button, field, heading, press } = app

const OTTO = "otto@kivo.test"
const TRANSFER = "/student-app/v3/tickets/ticket-ada-club-2/transfer"
/**
 * For the tests in which it doesn't matter which of the tickets is given away.
 */
const ANY_TRANSFER = "/student-app/v3/tickets/*/transfer"

const codes = () => app.page.getByLabel("QR code").filter({ visible: true })

test("a student shows a ticket at the door, and gives the other one to a friend", async () => {
  await app.openSignedIn()
  await app.tab("Events").click()
  await press("Profile")
  await button(/^Klubbkväll på Kajplats/).dblclick()
  await heading("Tickets").waitFor()

  await codes().first().click()
  // The enlarged code lies over the list, so it is the last visible one.
  const { text } = await readQrCode(codes().last())
  expect(text).toBe("ticket-ada-club-1")
  await press("Close")

  await press("Transfer ticket")
  // The path names Ada's second ticket, so the form has to belong to that one for the failure to
  // be met.
  await app.control.replyWith({ method: "POST", path: TRANSFER, status: 500 })
  await field("Email address").fill(` ${OTTO}`)
  await press("Send")
  await app.alert("Something went wrong").waitFor()
  // Editing the address has to clear the alert of the failed try, and brings its own complaint
  // about "otto".
  await field("Email address").fill("otto")
  await app.page.getByText("Invalid email").waitFor()
  expect(await app.alert("Something went wrong").count()).toBe(0)

  await app.control.replyWith({ method: "POST", path: TRANSFER, status: 500 })
  await field("Email address").fill(` ${OTTO}`)
  await press("Send")
  await app.alert("Something went wrong").waitFor()
  // Leaves the form with its alert showing. Opened again, it must start without it.
  await press("Back")
  await press("Transfer ticket")
  await field("Email address").waitFor()
  expect(await app.alert("Something went wrong").count()).toBe(0)
  await field("Email address").fill(` ${OTTO}`)
  // The delay keeps the first request under way while Enter tries to send the form a second time.
  // One request in the list below means that the second try was held back.
  await app.control.replyWith({ method: "POST", path: TRANSFER, delayMs: 500 })
  await app.control.forgetRequests()
  await press("Send")
  await field("Email address").press("Enter")
  await app.text("Transferred").waitFor()
  const sent = await app.control.requests(TRANSFER)
  expect(sent.map(({ body }) => body)).toEqual([{ email: OTTO }])
  const reported = await app.page.evaluate(() =>
    JSON.stringify([window.kivo.analytics.events, window.kivo.breadcrumbs]),
  )
  expect(reported).toContain("qrModal")
  expect(reported).toContain("transfer_ticket")
  // Analytics and breadcrumbs may name the screen and the action, but not the ticket: its key is
  // what the QR code contains.
  expect(reported).not.toContain("ticket-ada-club")

  // The friend signs in on a page of their own, while Ada's stays as it is.
  const friend = await app.openOther()
  await friend.open("/ticket/club-night")
  await friend.signIn(OTTO)
  await friend.text("Ticket 2 of 2").waitFor()
})

test("tickets stay when they can't be loaded again", async () => {
  await app.openSignedIn(undefined, "/ticket/club-night")
  await codes().first().waitFor()
  const path = "/student-app/v4/tickets/by-activity"
  // Nine failures, so that tries which the app repeats by itself fail as well.
  await app.control.replyWith({ method: "GET", path, status: 500, times: 9 })
  await app.control.forgetRequests()
  await codes().first().click()
  // Listens before the press, as the reply could otherwise arrive unnoticed. Closing the code is
  // what loads the tickets again.
  const reply = app.page.waitForResponse((response) => response.url().includes("by-activity"))
  await press("Close")
  expect((await reply).status()).toBe(500)
  await app.page.waitForTimeout(300) // They would go only now.
  expect(await codes().count()).toBe(2)
})

test("tickets that can't be loaded say so, and can be loaded again", async () => {
  const path = "**/tickets/by-activity*"
  // An aborted request fails as a lost connection does, without any status.
  await app.page.route(path, (route) => route.abort())
  await app.openSignedIn(undefined, "/ticket/club-night")
  await button("Refresh").waitFor()
  await app.page.unroute(path)
  await press("Refresh")
  await codes().first().waitFor()
})

test("the place of an event that can't be loaded isn't left out in silence, and comes with the next try", async () => {
  const path = "**/activities/activity/*"
  // Only the event's own request fails. The tickets come from another address, so their codes have
  // to show all the same.
  await app.page.route(path, (route) => route.fulfill({ status: 500, json: {} }))
  await app.openSignedIn(undefined, "/ticket/club-night")
  await codes().first().waitFor()
  await app.alert("Something went wrong").waitFor()
  await app.page.unroute(path)
  await press("Refresh")
  await app.text("Kajplats 7, Fyrisvalla").waitFor()
  expect(await app.alert("Something went wrong").count()).toBe(0)
})

test("a ticket that the first try has given away doesn't seem to go to the next recipient", async () => {
  await app.openSignedIn(undefined, "/ticket/club-night")
  await press("Transfer ticket")
  const tickets = "**/tickets/by-activity*"
  // A load that the app repeats by itself would tell it before the next press.
  await app.page.route(tickets, (route) => route.fulfill({ status: 400, json: {} }))
  // The server carries the transfer out, but its reply doesn't arrive. The app sees a failure
  // although the ticket is already Otto's.
  await app.control.replyWith({ method: "POST", path: ANY_TRANSFER, lose: true })
  await field("Email address").fill(OTTO)
  await press("Send")
  await app.alert("Something went wrong").waitFor()
  await field("Email address").fill("nils@kivo.test")
  // From here on the tickets can be loaded again, and the second press has to name Otto, who got
  // the ticket, instead of reporting a transfer to the new address.
  await app.page.unroute(tickets)
  await press("Send")
  await app.alert(`The ticket has already been transferred to ${OTTO}`).waitFor()
})

test("a transfer that is refused after its form was left is told", async () => {
  await app.openSignedIn(undefined, "/ticket/club-night")
  await press("Transfer ticket")
  // Long enough for "Back" to be pressed before the refusal arrives. With the form gone, a heading
  // of its own has to say whose transfer failed.
  await app.control.replyWith({ method: "POST", path: ANY_TRANSFER, delayMs: 1500 })
  await field("Email address").fill("nobody@kivo.test")
  await press("Send")
  await press("Back")
  await heading("Transfer to nobody@kivo.test").waitFor()
  await app.page.getByText("The recipient does not have").waitFor()
  await press("Got it!")

  // The same refusal without the delay reaches the form while it is open, and is told there.
  // Leaving afterwards mustn't tell it a second time.
  await press("Transfer ticket")
  await field("Email address").fill("nobody@kivo.test")
  await press("Send")
  await app.alert("The recipient does not have").waitFor()
  await press("Back")
  await heading("Tickets").waitFor()
  expect(await heading("Transfer to nobody@kivo.test").count()).toBe(0)
})
