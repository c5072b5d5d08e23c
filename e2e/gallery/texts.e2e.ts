/*
 * Checks how texts fold, wrap and make room, mostly by measuring boxes in the browser. The tests
 * of folding also read a log in which the page notes each change between "less" and "more". A long
 * text is opened before each test, and tests of other pages open theirs over it.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"

const gallery = useGallery()

const body = () => gallery.page.getByTestId("body")
const heightOf = async () => (await body().boundingBox())!.height
const log = () => gallery.page.getByTestId("log").textContent()

beforeEach(() => gallery.open("long-texts"))

it("shows a long text whole and short again, and offers nothing for one that fits", async () => {
  const seeMore = body().getByRole("button", { name: "See more" })
  await seeMore.waitFor()
  const before = await heightOf()

  await seeMore.click()
  // The text may grow over several frames, so its height is asked for until it has gained more
  // than 90 points.
  await eventually(async () => expect(await heightOf()).toBeGreaterThan(before + 90))
  // A press on the text itself folds it again, and the height must return to exactly what it was.
  await body().getByText("Bring your student card").click()
  await eventually(async () => expect(await heightOf()).toBe(before))
  expect(await log()).toBe("less, more, less")
  expect(await gallery.page.getByTestId("short").getByRole("button").count()).toBe(0)
})

it("opens a link in a new tab without folding the text, and shows one that the keyboard reaches", async () => {
  const link = body().getByRole("link", { name: "kivo.test/spring-ball" })
  // The route belongs to the context and not to the page, so that it also covers the tab that the
  // link opens.
  await gallery.page.context().route("**/spring-ball/", (route) => route.fulfill({ body: "" }))
  // The wait has to start before the click, or the new tab could open unnoticed.
  const opened = gallery.page.context().waitForEvent("page")
  await link.click()
  expect(await (await opened).evaluate(() => window.opener)).toBeNull()
  expect(await log()).toBe("less")

  // Moving the focus on by Tab must unfold the text, so that a link in its hidden part can be
  // seen.
  await gallery.page.keyboard.press("Tab")
  await gallery.page.keyboard.press("Tab")
  await eventually(async () => expect(await log()).toBe("less, more"))
})

it("breaks words that are longer than their place is wide", async () => {
  await gallery.open("long-words")
  await gallery.page.getByText("before you buy one").waitFor()
  // The right edge furthest out among all elements must stay within the 390 points of the screen.
  const widest = await gallery.page.evaluate(() =>
    Math.max(...[...document.querySelectorAll("#root *")].map((one) => one.getBoundingClientRect().right)),
  )
  expect(widest).toBeLessThanOrEqual(390)
})

it("gives surveys as much room as large letters take", async () => {
  await gallery.open("surveys")
  await gallery.page.addStyleTag({
    content: "#root [dir=auto] { font-size: 40px !important; line-height: 64px !important }",
  })
  // With the letters enlarged, the first answer's lower edge must not reach past the top of the
  // question that follows.
  const answer = (await gallery.page.getByRole("button").first().boundingBox())!
  const next = (await gallery.page.getByText("Are you satisfied with Kivo?").first().boundingBox())!
  expect(answer.y + answer.height).toBeLessThanOrEqual(next.y)
})

it("selects no words by a double click", async () => {
  await gallery.page.getByText("three lines, small").dblclick()
  expect(await gallery.page.evaluate(() => String(getSelection()))).toBe("")
})
