/*
 * Shows a toaster before each test and follows what makes it go: a swipe, the passing of time, or
 * leaving its screen. The page counts dismissals in a text, which tells a toaster that was
 * dismissed from one that merely isn't seen. Gestures start from `rest`, because a toaster still
 * on its way in has no fixed place to touch.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"
import { touch } from "../support/touch"

const gallery = useGallery()

/** The screen on top. */
const press = (name: string) =>
  gallery.page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click()
const toaster = () => gallery.page.getByRole("status")
const dismissals = () => gallery.page.getByTestId("dismissals").last().textContent()

/** The toaster's place once it has come to rest. */
const rest = async () => {
  await gallery.page.waitForTimeout(1000)
  const { x, y, width, height } = (await toaster().boundingBox())!
  return { x: x + width / 4, y: y + height / 2 }
}

beforeEach(async () => {
  await gallery.open("toasters")
  await press("neutral")
})

it("goes with a swipe down, and comes back from half a one", async () => {
  const from = await rest()
  // Neither 80 points up nor 15 down are enough to dismiss it, and it must settle exactly where it
  // was. Only the 120 points down further on let it go.
  await touch(gallery.page, [[from, { x: from.x, y: from.y - 80 }]])
  expect(await rest()).toEqual(from)
  await touch(gallery.page, [[from, { x: from.x, y: from.y + 15 }]])
  expect(await rest()).toEqual(from)
  expect(await dismissals()).toBe("0 dismissed")

  await touch(gallery.page, [[from, { x: from.x, y: from.y + 120 }]])
  await eventually(async () => expect(await toaster().count()).toBe(0))
  expect(await dismissals()).toBe("1 dismissed")
})

it("waits while a finger is on it, and three more seconds after", async () => {
  const { clock, mouse } = gallery.page
  // The page is opened again after this, so that its timers run on the installed clock from the
  // start.
  await clock.install()
  await gallery.open("toasters")
  await press("neutral")
  const { x, y } = await rest()
  await clock.pauseAt((await gallery.page.evaluate(() => Date.now())) + 4000)

  await mouse.move(x, y)
  await mouse.down()
  // Held for ten seconds, far longer than the toaster would otherwise stay.
  await clock.runFor(10_000)
  await mouse.up()
  // 2.9 seconds after the release it must still be there, and at 3.1 it must have been dismissed.
  await clock.runFor(2900)
  expect(await toaster().count()).toBe(1)
  await clock.runFor(200)
  expect(await dismissals()).toBe("1 dismissed")
})

it("stays beneath a new screen, and goes with its own", async () => {
  await press("Open screen")
  await press("success")
  expect(await dismissals()).toBe("0 dismissed")
  await press("Go back")
  await gallery.page.waitForTimeout(500)
  expect(await dismissals()).toBe("1 dismissed")
  // The one left is the neutral toaster of the first screen; the success toaster went with the
  // screen that showed it.
  expect(await toaster().count()).toBe(1)
})
