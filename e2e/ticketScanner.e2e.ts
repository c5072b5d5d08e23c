/*
 * Scans tickets at the door with a camera that is fed pictures. `showTicket` photographs a guest's
 * code from their own ticket page and then empties the browser, so that the next user starts
 * signed out with that picture before the camera. From there the tests differ in who scans: an
 * organiser with an account, somebody with a session link, or nobody who may.
 */
import { glyphMap, type GlyphName } from "../app/components/icon/glyphMap"
import { colors } from "../app/theme/colors"
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { openScreen } from "./support/everyScreen"
import { createFakeCamera } from "./support/fakeCamera"
import { readQrCode } from "./support/readQrCode"
import { replaceRelease } from "./support/replaceRelease"
import { scanTicket } from "./support/scanTicket"

/**
 * Comes before `useApp`, as the browser has to be launched with the camera's arguments.
 */
const camera = createFakeCamera()
const app = useApp(camera.browserArguments)
const { heading, press } = app

/**
 * Asks the server and not the page, so it tells whether the scan has really been stored or taken
 * back.
 */
const isConsumed = async () =>
  (await app.control.tickets()).some(
    ({ ticketTypeKey, consumedAt }) => ticketTypeKey === "club-night-entrance" && consumedAt,
  )
const scans = async () =>
  (await app.control.requests()).filter(({ path }) => path.endsWith("/club-night/consume-ticket"))

/** Of the brackets around what the camera sees. */
const expectBrackets = (colour: string) =>
  eventually(async () => {
    // Looked up anew on each try, as the last path on the page may be another one by then.
    const bracket = app.page.locator("path").last()
    expect(await bracket.evaluate((path) => getComputedStyle(path).fill)).toBe(colour)
  })

/** Has a guest hold their ticket before the camera of whoever uses the browser next. */
const showTicket = async () => {
  await app.openSignedIn("ada@kivo.test", "/ticket/club-night")
  const { picture } = await readQrCode(app.page.getByLabel("QR code").first())
  camera.lookAt(picture)

  const context = app.page.context()
  // Signs the guest out by emptying the context's storage. The permission for the camera is given
  // to the context, so it holds for the pages opened in it next.
  await context.setStorageState({ cookies: [], origins: [] })
  await context.grantPermissions(["camera"])
  return picture
}

/** The icon and the colour tell before anybody reads the title. */
const expectLook = async (title: string, icon: GlyphName, color: string) => {
  await heading(title).waitFor()
  const look = await heading(title).evaluate((text, themeColor) => {
    // The icon has to stand right before the title, as it is found by its place.
    const icon = text.previousElementSibling!
    // The browser's own way to write the theme's colour
    const { style } = Object.assign(document.createElement("i"), { style: `color: ${themeColor}` })
    // Computed colours read like "rgb(104, 211, 145)". The theme's colour is read back from an
    // element's style above so that both sides are written alike.
    const areColored = [icon, text].every((element) => getComputedStyle(element).color === style.color)
    return { glyph: icon.textContent, areColored }
  }, color)
  expect(look).toEqual({ glyph: String.fromCodePoint(glyphMap[icon]), areColored: true })
}

it("lets a guest in once, until the organiser takes the scan back", async () => {
  const ticket = await showTicket()
  // The camera must see nothing until `scanTicket` has counted the earlier requests. A scan before
  // that would be part of its starting count, and it would wait for another.
  camera.lookAway()
  await app.openSignedIn("otto@kivo.test")
  await app.open("/ticketScanner/club-night/some-session")
  const door = { control: app.control, camera, activityKey: "club-night" }
  await scanTicket(door, ticket)
  await expectLook("Ticket consumed", "check-circle", colors.qrScannerSuccessFeedbackTitle)
  await app.page.getByRole("dialog").getByText("Ada Lindqvist").waitFor()
  await expectBrackets("rgb(104, 211, 145)")
  // The same picture again: the ticket is used up by now, so the scanner has to refuse it.
  await scanTicket(door, ticket)
  await expectLook("Ticket no longer available", "exclaimation-circle", colors.qrScannerFailureFeedbackTitle)
  await expectBrackets("rgb(252, 129, 129)")

  const sent = await scans()
  expect(sent).toHaveLength(2)
  // The link names a session, but Otto is signed in, and then the session isn't sent along.
  for (const { headers } of sent) expect(headers).not.toHaveProperty("x-scan-session-id")

  const path = "/student-app/v3/activities/club-night/undo-consume-ticket"
  await app.control.replyWith({ method: "PUT", path, status: 500 })
  await press("Undo consume ticket")
  await heading("Are you sure you want to restore this ticket?").waitFor()
  // The button that asks and the one that confirms have the same words. This press answers the
  // question that the first one opened.
  await press("Undo consume ticket")
  await app.alert("Something went wrong").waitFor()
  // An undo that failed must leave the ticket consumed, on the server too.
  expect(await isConsumed()).toBe(true)

  await press("Retry")
  await app.text("Ticket has been restored").waitFor()
  expect(await isConsumed()).toBe(false)
})

it("lets somebody without an account scan by a link, which leaves no trace", async () => {
  // Leaves the ticket before the camera, so the scan happens as soon as the scanner opens.
  await showTicket()
  const { sessionId } = await app.control.openScanSession("club-night")
  await app.open(`/ticketScanner/club-night/${sessionId}`)
  await heading("Ticket consumed").waitFor()
  expect((await scans())[0]?.headers["x-scan-session-id"]).toBe(sessionId)

  await press("Back")
  await app.button("Sign in").waitFor()
  const traces = await app.page.evaluate(() =>
    JSON.stringify([
      { ...localStorage },
      { ...sessionStorage },
      window.kivo.breadcrumbs,
      window.kivo.crashReports,
      window.kivo.analytics.events,
    ]),
  )
  // Shows that the scan has been recorded at all. Without this, the missing session below would
  // prove nothing.
  expect(traces).toContain("scan_to_consume_ticket")
  expect(traces).not.toContain(sessionId)
})

it("turns away whoever has neither an account nor a session", async () => {
  await app.open("/ticketScanner/club-night")
  await app.text(/^You are not authorized to use the ticket scanner/).waitFor()
  // Without a video element, no camera picture is shown to somebody who may not scan.
  expect(await app.page.locator("video").count()).toBe(0)
})

it("scans in a page that was open over a release, which has no code for it any longer", async () => {
  await showTicket()
  await app.openSignedIn("otto@kivo.test")
  // Has to follow the sign-in, which loads the page of the earlier release. From here on, files
  // under `/_expo/` are gone until the page navigates, and are there again afterwards.
  await replaceRelease(app.page)
  await openScreen(app, "ticketScanner", { activityKey: "club-night" })
  await heading("Ticket consumed").waitFor()
})

it("shows no camera that can't read, and says so", async () => {
  // Set before the page opens, so that no request for the code reader gets through.
  await app.page.route(/jsQR/, (route) => route.fulfill({ status: 404 }))
  const { sessionId } = await app.control.openScanSession("club-night")
  await app.open(`/ticketScanner/club-night/${sessionId}`)
  await app.alert("This part of Kivo can't be loaded right now").waitFor()
  expect(await app.page.locator("video").count()).toBe(0)
})
