/*
 * Scrolls a long list to its 125th student and back with the wheel, then pulls it down by touch to
 * load it anew. A second test retries from an empty list. Rows are found by their text, so
 * counting them tells how many the page holds at that moment.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"
import { touch } from "../support/touch"

const gallery = useGallery()

const student = (number: number) => gallery.page.getByText(`Student ${number}`, { exact: true })
const rows = () => gallery.page.getByText(/^Student \d+$/)

it("loads page after page, draws a screenful, and starts anew when it is pulled", async () => {
  await gallery.open("lists")
  await student(1).waitFor()
  await gallery.page.mouse.move(200, 400)
  // Each attempt turns the wheel again, because further rows exist only once their page has
  // loaded.
  await eventually(async () => {
    await gallery.page.mouse.wheel(0, 800)
    expect(await student(125).count()).toBe(1)
  })
  // At least 125 students are loaded by now, yet fewer than 50 may be in the document.
  expect(await rows().count()).toBeLessThan(50)

  await eventually(async () => {
    await gallery.page.mouse.wheel(0, -3000)
    expect(await student(1).isVisible()).toBe(true)
  })
  await gallery.page.waitForTimeout(300)
  await touch(gallery.page, [
    [
      { x: 200, y: 150 },
      { x: 200, y: 350 },
    ],
  ])
  // One under the finger, one under the items.
  const spinners = gallery.page.getByRole("progressbar")
  await eventually(async () => expect(await spinners.count()).toBe(2))
  await eventually(async () => expect(await spinners.count()).toBe(0))
})

it("keeps the empty list in place while one tries again", async () => {
  await gallery.open("lists-empty")
  const refresh = gallery.page.getByRole("button", { name: "Refresh" })
  await refresh.click()
  // Read without waiting: the button has to be busy as soon as it is clicked.
  expect(await refresh.getAttribute("aria-busy")).toBe("true")
  await eventually(async () => expect(await refresh.getAttribute("aria-busy")).not.toBe("true"))
  expect(await gallery.page.getByText("Nothing to show right now").count()).toBe(2)
})
