/*
 * Tries out text fields, search fields, choices and the picture picker in the gallery, largely by
 * keyboard. What a field reports to its owner is read from the page's log, and where the focus
 * went is asked of the document. Many tests press keys in a fixed sequence, so a new focusable
 * element between two controls would shift the steps after it.
 */
import type { Locator } from "playwright-core"

import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"

const gallery = useGallery()

const hasFocus = (field: Locator) => field.evaluate((element) => element === document.activeElement)
const log = () => gallery.page.getByTestId("log").textContent()

it("raises the label above the text, and lets it down over an empty field", async () => {
  await gallery.open("fields")
  const email = gallery.page.getByLabel("E-mail")
  const label = gallery.page.getByText("E-mail", { exact: true })
  // The label's bottom edge is compared with the middle of the field. Say the field spans 100 to
  // 156, with its middle at 128: a label resting at 118 to 138 ends below that, and one raised to
  // 104 to 120 ends above it.
  const bottomOfLabel = async () => {
    const { y, height } = (await label.boundingBox())!
    return y + height
  }
  const middleOfText = async () => {
    const { y, height } = (await email.boundingBox())!
    return y + height / 2
  }

  await email.click()
  await eventually(async () => expect(await bottomOfLabel()).toBeLessThan(await middleOfText()))
  await email.fill("ada@kivo.test")
  await email.blur()
  // A retried check would pass at once here, before a label that wrongly comes down had moved. The
  // wait gives it the time to do so.
  await gallery.page.waitForTimeout(400)
  expect(await bottomOfLabel()).toBeLessThan(await middleOfText())
  await email.fill("")
  await email.blur()
  await eventually(async () => expect(await bottomOfLabel()).toBeGreaterThan(await middleOfText()))
})

it("is searched and cleared with the keyboard alone", async () => {
  await gallery.open("fields")
  const search = gallery.page.getByPlaceholder("Search...")
  await search.click()
  await gallery.page.keyboard.type(" ball ")
  // The spaces typed around the word are trimmed from what is searched. The pattern is tied to the
  // end of the log, so it is the latest entry that counts.
  await eventually(async () => expect(await log()).toMatch(/search "ball"$/))

  await gallery.page.keyboard.press("Tab")
  await gallery.page.keyboard.press("Space")
  expect(await search.inputValue()).toBe("")
  // Clearing reports twice, first the clear and then a search for nothing, and hands the focus
  // back to the field.
  expect(await log()).toMatch(/clear "", search ""$/)
  expect(await hasFocus(search)).toBe(true)
})

it("leaves the focus to an owner that uses the press", async () => {
  await gallery.open("fields")
  const search = gallery.page.getByPlaceholder("Searches elsewhere")
  await search.click()
  // The log is compared whole: the press is reported, and nothing else.
  expect(await log()).toBe('press ""')
  expect(await hasFocus(search)).toBe(false)
})

it("chooses from a sheet with the keyboard alone", async () => {
  await gallery.open("choices")
  const school = gallery.page.getByRole("combobox", { name: "School" })
  const sheet = gallery.page.getByRole("dialog", { name: "Select school" })
  await school.focus()
  await gallery.page.keyboard.press("Enter")
  // Tab moves on from wherever the focus is, so the sheet must have it before the keys below are
  // pressed.
  await eventually(() => hasFocus(sheet).then((isFocused) => expect(isFocused).toBe(true)))

  await gallery.page.keyboard.press("Tab")
  // Typed in capitals, yet it has to find "Uppsala universitet": case doesn't matter.
  await gallery.page.keyboard.type("UPP")
  await eventually(async () => expect(await sheet.getByRole("radio").count()).toBe(1))
  await gallery.page.keyboard.press("Tab")
  await gallery.page.keyboard.press("Tab")
  await gallery.page.keyboard.press("Space")

  await eventually(async () => expect(await hasFocus(school)).toBe(true))
  expect(await school.textContent()).toContain("Uppsala universitet")
  expect(await sheet.count()).toBe(0)
})

it("stops once in a group of radio buttons, within which arrow keys move", async () => {
  const { page } = gallery
  await gallery.open("choices")
  const focused = page.locator(":focus")
  await page.getByRole("radio", { name: /^Newest/ }).focus()
  // The rows build on one another. Up from Newest wraps round to Nearest, passing over the
  // disabled one, and Right wraps back again. Arrow keys leave the tab stop where it was: Nearest
  // had the focus last, but Tab comes back to Newest, and a second Tab leaves the group.
  for (const [key, name] of [
    ["ArrowUp", /^Nearest/], // The last one is disabled.
    ["ArrowRight", /^Newest/],
    ["ArrowDown", /^Nearest/],
    ["Shift+Tab", /^Enable notifications/],
    ["Tab", /^Newest/],
    ["Tab", /^View all/],
    ["Shift+Tab", /^Newest/],
  ] as const) {
    await page.keyboard.press(key)
    expect(await focused.getAttribute("aria-label")).toMatch(name)
  }
})

it("keeps a sheet of options open while arrow keys move in it", async () => {
  const { page } = gallery
  await gallery.open("choices")
  const dinner = page.getByRole("combobox", { name: "Dinner" })
  await dinner.press("Enter")
  await page.getByRole("dialog", { name: "Dinner" }).waitFor()
  // Tab enters the options; three steps down and one up end on Vegan, which Space then chooses.
  for (const key of ["Tab", "ArrowDown", "ArrowDown", "ArrowDown", "ArrowUp"]) await page.keyboard.press(key)
  await page.waitForTimeout(1000) // It would have closed by then.
  await page.keyboard.press("Space")
  await eventually(async () => expect(await dinner.textContent()).toContain("Vegan"))
})

it("crops a picked picture to a square", async () => {
  await gallery.open("choices")
  // A screenshot serves as the picture, so no file is needed. The result must have equal sides.
  const picture = await gallery.page.screenshot()
  await gallery.page.getByRole("button", { name: "Choose a picture" }).click()
  const chooser = gallery.page.waitForEvent("filechooser")
  await gallery.page.getByRole("button", { name: "Pick from library" }).click()
  await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer: picture })
  await gallery.page.getByText("image/png 390×390").waitFor()
})
