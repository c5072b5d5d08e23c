/*
 * Takes a ticket's code from the screen to a scanner: the picture read off one gallery page
 * becomes what the fake camera sees on another. The second test starts without permission and
 * grants it while the scanner is open.
 */
import { eventually } from "../support/eventually"
import { createFakeCamera } from "../support/fakeCamera"
import { useGallery } from "../support/gallery"
import { readQrCode } from "../support/readQrCode"

const TICKET = "5b1f0c52-8d0e-4f43-9c55-2f6a3c1d7e90"

const camera = createFakeCamera()
const gallery = useGallery({}, camera.browserArguments)

const panel = () => gallery.page.getByText("No camera access")
const scanned = () => gallery.page.getByTestId("scanned").textContent()
/**
 * A video's time moves on from 0 once it plays, so this tells a live picture from an empty
 * element.
 */
const isShowingCamera = () =>
  gallery.page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime > 0)

it("shows a code that one phone's camera reads off another's screen", async () => {
  await gallery.open("codes")
  const codes = gallery.page.getByLabel("QR code")
  const { text, picture } = await readQrCode(codes.first())
  expect(text).toBe(TICKET)
  expect((await readQrCode(codes.nth(1))).text).toBe(TICKET)

  // The camera has its picture and its permission before the scanner opens.
  camera.lookAt(picture)
  await gallery.page.context().grantPermissions(["camera"])
  await gallery.open("scanner")
  await eventually(async () => expect(await scanned()).toBe(TICKET))

  await gallery.page.getByRole("button", { name: "Pause" }).click()
  // The camera still looks at the code, so a scanner that went on reading would have shown it
  // again within this second.
  await gallery.page.waitForTimeout(1000)
  expect(await scanned()).toBe("Nothing scanned")
})

it("says that it has no camera access, until the student allows it", async () => {
  await gallery.open("scanner")
  await panel().waitFor()
  await gallery.page.getByRole("button", { name: "Go to settings" }).click()
  await gallery.page.getByRole("alertdialog").getByRole("button").click()

  await gallery.page.context().grantPermissions(["camera"])
  await panel().waitFor({ state: "detached" })
  await eventually(async () => expect(await isShowingCamera()).toBe(true))
})
