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

  for (let step = 0; step < 6; step++) {
    await keyboard.press(step < 4 ? "Tab" : "Shift+Tab")
    expect(await overlay.locator(":focus").count()).toBe(1)
  }
  await keyboard.press("Escape")
  await overlay.waitFor({ state: "detached" })
  expect(await opener.evaluate((element) => element === document.activeElement)).toBe(true)
})
