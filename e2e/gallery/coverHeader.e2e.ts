/*
 * Scrolls a page under a cover picture and checks how the header collapses, where its title and
 * buttons go, and how a refused picture is reported. Positions are measured in the page itself, in
 * a viewport of fixed size, so that the pointer lands on the content when it scrolls.
 */
import type { Locator } from "playwright-core"

import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"
import { touch } from "../support/touch"

const gallery = useGallery({ viewport: { width: 390, height: 844 } })

const COLLAPSED_HEIGHT = 80
const TINY_FILE = { name: "tiny.png", mimeType: "image/png" }
/** One pixel. */
const TINY =
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=="

const scrollBy = async (distance: number) => {
  await gallery.page.mouse.move(300, 700)
  await gallery.page.mouse.wheel(0, distance)
}
const button = (name: string) => gallery.page.getByRole("button", { name, exact: true })

/**
 * The trial click waits until the target stands still without pressing it; a box measured earlier
 * would be out of date. The finger then moves 110 pixels down from its top left corner.
 */
const swipeDown = async (target: Locator) => {
  await target.click({ trial: true }) // once it has slid in
  const { x, y } = (await target.boundingBox())!
  await touch(gallery.page, [
    [
      { x, y },
      { x, y: y + 110 },
    ],
  ])
}

/** How visible the title in the bar is, and how much of the title in the content is still to be seen. */
const titles = () =>
  gallery.page.evaluate((collapsedHeight) => {
    // The name stands on the page twice, and document order tells the two apart: the bar's title
    // first, the content's second.
    const texts = [...document.querySelectorAll<HTMLElement>("[dir=auto]")].filter(
      ({ textContent }) => textContent === "Ada Lind",
    )
    // A content title whose bottom is at 230 has 230 - 80 = 150 pixels left to see; at 80 or above
    // it is behind the bar and gives 0.
    return {
      bar: Number(getComputedStyle(texts[0]!.parentElement!).opacity),
      content: Math.max(0, Math.round(texts[1]!.getBoundingClientRect().bottom - collapsedHeight)),
    }
  }, COLLAPSED_HEIGHT)

it("collapses over the shortest content, whose title moves into the bar", async () => {
  await gallery.open("cover-short")
  await button("Change picture").waitFor()
  expect(await titles()).toMatchObject({ bar: 0 })

  await eventually(async () => {
    // Scrolls again on each try; once the end is reached, more scrolling changes nothing.
    await scrollBy(1000)
    expect(await titles()).toEqual({ bar: 1, content: 0 })
  })
  await scrollBy(-1000)
  await eventually(async () => expect(await titles()).toMatchObject({ bar: 0 }))
})

it("folds its buttons into the menu, which then offers them all", async () => {
  await gallery.open("cover")
  await button("Save event").click()
  await scrollBy(400)
  await button("Save event").waitFor({ state: "hidden" })

  await button("Menu").click()
  await gallery.page.getByRole("dialog").getByText("Share event").click()
  await gallery.page.getByRole("dialog").waitFor({ state: "hidden" })
  await scrollBy(-400)
  await button("Save event").waitFor()
})

it("says each time why a picture can't be used", async () => {
  await gallery.open("cover-short")
  const error = gallery.page.getByText("The image must be at least 256 pixels", { exact: false })
  // Twice, because the same error has to show again after it was swiped away.
  for (let attempt = 0; attempt < 2; attempt++) {
    await button("Change picture").click()
    // Starts listening before the press that opens the chooser, and is awaited after it.
    const chooser = gallery.page.waitForEvent("filechooser")
    await gallery.page.getByText("Pick from library").click()
    await (await chooser).setFiles({ ...TINY_FILE, buffer: Buffer.from(TINY, "base64") })
    await error.waitFor()
    await swipeDown(error)
    await error.waitFor({ state: "detached" })
  }
})
