/*
 * Presses small buttons in the gallery with mouse and keyboard, and checks the count of presses or
 * the label that results. A fresh gallery page is opened before each test, so no count or followed
 * state carries over.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"

const gallery = useGallery()

const presses = () => gallery.page.getByTestId("presses").textContent()
/**
 * Without `exact`, "Follow" would find "Following" too.
 */
const button = (name: string) => gallery.page.getByRole("button", { name, exact: true })

beforeEach(() => gallery.open("small-buttons"))

it("takes a press at the edge of a small button's touch area, and none while it is off", async () => {
  const [atRest, , disabled, loading] = await gallery.page.getByRole("button", { name: /^Saved?$/ }).all()
  for (const target of [atRest!, disabled!, loading!]) {
    const { x, y, width } = (await target.boundingBox())!
    // Lands 9 pixels above the visible edge. The click, Enter and Space add up to 3 for the button
    // at rest; the disabled and the loading one must add nothing.
    await gallery.page.mouse.click(x + width / 2, y - 9)
    await target.focus()
    await gallery.page.keyboard.press("Enter")
    await gallery.page.keyboard.press("Space")
  }
  expect(await presses()).toBe("3 presses")
})

it("keeps its width when it is followed", async () => {
  const follow = button("Follow")
  const before = await follow.boundingBox()
  await follow.click()
  // One button says "Following" from the start, so two mean that the press has worked.
  await eventually(async () => expect(await button("Following").count()).toBe(2))
  expect((await button("Following").first().boundingBox())!.width).toBeCloseTo(before!.width)
})

it("takes a press where the page has moved in the meantime, but none that drags", async () => {
  const { page } = gallery
  const move = (left: number) =>
    page.evaluate((margin) => (document.body.style.marginLeft = `${margin}px`), left)
  const { x, y, width, height } = (await button("Follow").boundingBox())!
  // The page shifts by 15 pixels while the button is held. With `dragged` at 15 the pointer moves
  // too, which counts as a drag and follows nothing; at 0 it stays put, and the press counts.
  const press = async (dragged: number) => {
    await page.mouse.move(x + width / 2, y + height / 2)
    await page.mouse.down()
    await move(15)
    await page.mouse.move(x + width / 2 + dragged, y + height / 2)
    await page.mouse.up()
    await move(0)
  }
  await press(15)
  expect(await button("Following").count()).toBe(1)
  await press(0)
  await eventually(async () => expect(await button("Following").count()).toBe(2))
})
