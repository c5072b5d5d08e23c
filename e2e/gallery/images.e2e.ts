/*
 * Sends every image's load event a second time from a script in the page, then checks that the
 * picture on top still ends up fully opaque.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"

const gallery = useGallery()

it("keeps a picture that reports twice that it has loaded", async () => {
  await gallery.page.addInitScript(() => {
    const repeat = ({ target }: Event) => {
      // The repeated event is caught here too, so without the mark it would repeat itself forever.
      if (!(target instanceof HTMLImageElement) || target.dataset.repeated) return
      target.dataset.repeated = "yes"
      setTimeout(() => target.dispatchEvent(new Event("load")))
    }
    // Load events of images don't bubble; only a capturing listener on the document hears them.
    document.addEventListener("load", repeat, true)
  })
  await gallery.open("images")
  const tile = gallery.page.getByRole("button", { name: "Image 1 of 1" })
  const picture = tile.locator("[data-expoimage] > :last-child img[data-repeated]")
  await eventually(async () =>
    expect(await picture.evaluate((image) => getComputedStyle(image).opacity)).toBe("1"),
  )
})
