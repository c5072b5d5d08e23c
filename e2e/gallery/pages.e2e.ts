/*
 * Takes the link names from the gallery's start page and opens a page for each.
 */
import { useGallery } from "../support/gallery"

const gallery = useGallery()

it("draws each of its pages", async () => {
  await gallery.open("")
  const names = await gallery.page.getByRole("link").allTextContents()
  expect(names.length).toBeGreaterThan(0)
  for (const name of names) await gallery.open(name)
})
