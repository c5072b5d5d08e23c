/*
 * Opens dialogs, a menu and a sheet by keyboard and checks that the focus stays inside until
 * Escape closes them, then returns to the button that opened them. A last test compares the height
 * of a tooltip's text with that of its bubble.
 */
import { useGallery } from "../support/gallery"

const gallery = useGallery()

it.each([
  ["overlays", "Open dialog"],
  ["overlays", "Open menu"],
  ["sheets", "Open sheet"],
])("keeps the keyboard within what %s > %s shows, and gives it back", async (page, name) => {
  await gallery.open(page)
  const { keyboard } = gallery.page
  const opener = gallery.page.getByRole("button", { name, exact: true })
  const overlay = gallery.page.getByRole("dialog")
  await opener.press("Enter")
  await overlay.waitFor()
  await gallery.page.waitForTimeout(700)

  // Four steps forward and two back try both directions, and the focus is counted after each one,
  // so that even a brief escape fails.
  for (let step = 0; step < 6; step++) {
    await keyboard.press(step < 4 ? "Tab" : "Shift+Tab")
    expect(await overlay.locator(":focus").count()).toBe(1)
  }
  await keyboard.press("Escape")
  await overlay.waitFor({ state: "detached" })
  // Compared inside the page, where the element itself can be held against `activeElement`.
  expect(await opener.evaluate((element) => element === document.activeElement)).toBe(true)
})

it("shows all of a tooltip's text, whose width is no whole number of pixels", async () => {
  await gallery.open("overlays")
  await gallery.page.getByRole("button", { name: "Show tooltip" }).click()
  const bubble = gallery.page.getByRole("button", { name: "Tickets go on sale now" })
  await bubble.waitFor()
  await gallery.page.waitForTimeout(700)

  const text = await bubble.getByText("Tickets go on").boundingBox()
  expect(text!.height).toBeLessThan((await bubble.boundingBox())!.height)
})
