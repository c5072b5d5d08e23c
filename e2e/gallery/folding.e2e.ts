/*
 * Checks what folded sections and shortened texts show, and that hidden parts stay out of reach.
 * Heights are measured in the page and compared before and after folding out, with retries where
 * the change takes time.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"

const gallery = useGallery()

const section = (name: string) => gallery.page.getByTestId(name)
const button = (name: string, within = "badges-2") => section(within).getByRole("button", { name })

/** How much shows, and how high the content is. */
const heights = (name: string) =>
  section(name).evaluate((element) => {
    // The section's first child cuts off what doesn't fit, and that child's own first child has
    // the full height. Equal numbers therefore mean that nothing is hidden.
    const frame = element.firstElementChild!
    return [frame, frame.firstElementChild!].map((each) => Math.round(each.getBoundingClientRect().height))
  })

it("shows what fits, and of the rest a peek with a link", async () => {
  await gallery.open("folding")
  await button("View all", "badges-12").waitFor()
  const [peek, tall] = await heights("badges-12")
  expect(peek).toBe(66)
  expect(tall).toBeGreaterThan(66)

  const [shown, short] = await heights("badges-2")
  // All of it shows, so there must be no link either.
  expect(shown).toBe(short)
  expect(await button("View all").count()).toBe(0)

  // More comes in, such as a reply of the server.
  await button("Change").click()
  // The link has to turn up for content that grew after the first measurement.
  await button("View all").click()
  await eventually(async () => expect((await heights("badges-2"))[0]).toBeGreaterThan(66))
  await button("View all").waitFor({ state: "detached" })
})

it("keeps the keyboard out of what is folded away", async () => {
  await gallery.open("folding")
  const link = gallery.page.getByRole("link", { name: "https://chalmers.test/hours" })
  const row = gallery.page.getByRole("button", { name: "Opening hours" })
  await row.focus()
  await gallery.page.keyboard.press("Tab")
  // Folded content isn't merely invisible but absent from the page, so Tab has nothing to land on.
  expect(await link.count()).toBe(0)

  await row.press("Enter")
  await link.waitFor()
  await gallery.page.keyboard.press("Tab")
  expect(await link.evaluate((element) => element === document.activeElement)).toBe(true)
})

it("selects no words of a row that a double click folds out and in", async () => {
  await gallery.open("folding")
  // Browsers select a word on a double click, which would leave the row marked after it folded out
  // and in.
  await gallery.page.getByText("Opening hours", { exact: true }).first().dblclick()
  expect(await gallery.page.evaluate(() => String(getSelection()))).toBe("")
})

it("shortens a text that needs more lines, and no other", async () => {
  await gallery.open("long-texts")
  const body = section("body")
  const height = async () => (await body.boundingBox())!.height
  // The link appears once the text has been found too long; the height taken next is that of the
  // shortened text.
  await body.getByText("See more").waitFor()
  const before = await height()

  await body.getByText("See more").click()
  // Asks for more than 50 pixels, so that a slight shift doesn't pass for the whole text.
  await eventually(async () => expect(await height()).toBeGreaterThan(before + 50))
  expect(await section("short").getByText("See more").count()).toBe(0)
})
