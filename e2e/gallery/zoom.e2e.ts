/*
 * Zooms an image by pinch, wheel and keyboard and reads the result from the box of the drawing
 * inside it. The screen is 390 points wide, so a drawing at rest has x 0 and width 390, and a
 * zoomed one is wider. Gestures are given relative to the middle of the screen.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"
import { touch } from "../support/touch"

const gallery = useGallery()

const MIDDLE = { x: 195, y: 420 }
const at = (x: number, y = 0) => ({ x: MIDDLE.x + x, y: MIDDLE.y + y })
/**
 * The two fingers mirror each other around the middle, so `pinch(30, 150)` spreads them from 60 to
 * 300 points apart.
 */
const pinch = (from: number, to: number) =>
  touch(gallery.page, [
    [at(-from), at(-to)],
    [at(from), at(to)],
  ])

const image = (index = 0) => gallery.page.getByRole("img", { name: "Image" }).nth(index)
const drawing = async () => (await image().locator("> *").first().boundingBox())!
const look = (check: (box: Awaited<ReturnType<typeof drawing>>) => void) =>
  eventually(async () => check(await drawing()))

beforeEach(async () => {
  await gallery.open("zoom")
  await image().waitFor()
})

it("zooms by a pinch, then looks around, and is itself again after a pinch together", async () => {
  await pinch(30, 150)
  const zoomed = await drawing()
  expect(zoomed.width).toBeGreaterThan(2 * 390)

  await touch(gallery.page, [[at(0), at(40, 40)]])
  const moved = await drawing()
  // The drawing has to move further than the 40 points the finger went.
  expect(moved.x).toBeGreaterThan(zoomed.x + 40)
  expect(moved.y).toBeGreaterThan(zoomed.y + 40)

  // From 360 points apart to 20 would shrink it far below its own size, but it must stop at the
  // screen's width.
  await pinch(180, 10)
  await look((box) => expect(box).toMatchObject({ x: 0, y: 0, width: 390 }))
})

it("leaves swipes to the gallery around it until it is zoomed", async () => {
  // The image isn't zoomed here, so the same one-finger drag turns to the next image instead of
  // moving this one.
  await touch(gallery.page, [[at(150), at(-150)]])
  await eventually(async () => expect((await image(1).boundingBox())!.x).toBe(0))
})

it("zooms by the wheel and the keyboard", async () => {
  await gallery.page.mouse.move(MIDDLE.x, MIDDLE.y)
  await gallery.page.mouse.wheel(0, -300)
  await look((box) => expect(box.width).toBeGreaterThan(390))
  // Twice the way back, and the width must still end at exactly 390.
  await gallery.page.mouse.wheel(0, 600)
  await look((box) => expect(box.width).toBe(390))

  await image().focus()
  await gallery.page.keyboard.press("+")
  await look((box) => expect(box.width).toBeGreaterThan(390))
  const before = await drawing()
  await gallery.page.keyboard.press("ArrowRight")
  // The arrow moves the view to the right, and so the drawing to the left.
  await look((box) => expect(box.x).toBeLessThan(before.x))
  await gallery.page.keyboard.press("0")
  await look((box) => expect(box).toMatchObject({ x: 0, width: 390 }))
})
