/*
 * Tests the career filter from choosing values to the requests that carry them. Choices stay
 * within the filter screen until "Apply", after which the feeds are asked again through their
 * `by-filter` paths. The tests cover a filter the server refuses, results that can't be loaded, a
 * filter that allows nothing, and one narrowed by area and industry. `filtersSentTo` shows what
 * really went out to each feed.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { press } = app

const isShown = (text: string) => app.page.getByText(text).filter({ visible: true }).last().waitFor()
/** Requests without a filter are left out. */
const filtersSentTo = async (feed: "companies" | "jobs") =>
  (await app.control.requests(`/student-app/v4/${feed}/by-filter`)).flatMap(({ body }) => body ?? [])

/**
 * Draws three sides of a square, 120 pixels wide, around the point. For 195, 400 the mouse goes
 * from 135, 340 to 255, 340, then to 255, 460 and 135, 460, where it is released without returning
 * to the start.
 */
const drawAround = async (x: number, y: number) => {
  const { mouse } = app.page
  const corners = [
    [x + 60, y - 60],
    [x + 60, y + 60],
    [x - 60, y + 60],
  ] as const
  await mouse.move(x - 60, y - 60)
  await mouse.down()
  for (const corner of corners) await mouse.move(...corner, { steps: 4 })
  await mouse.up()
}

test("a filter that the server refuses gives way to the one before, and says so", async () => {
  await app.openSignedIn()
  await app.tab("Career").click()
  await press("Filter")
  const remote = app.page.getByRole("checkbox", { name: "Remote" }).filter({ visible: true }).last()
  await remote.click()
  // Set up just before "Apply", so that the first load of the companies gets through and there is
  // an earlier filter to return to.
  await app.control.replyWith({ method: "POST", path: "/student-app/v4/companies/by-filter", status: 400 })
  await press("Apply")
  await app.alert("Your new filter couldn't be used").waitFor()
  expect(await app.page.getByText("On site, Hybrid").count()).toBe(0)
})

test("a new filter whose results can't be loaded leaves no old ones, in the list or on the map", async () => {
  const { page } = app
  await app.openSignedIn()
  await app.tab("Career").click()
  await app.tab("Jobs").click()
  // Fits "1 Job", "12 Jobs" and "50+ Jobs" alike.
  const count = page.getByText(/^\d+\+? Jobs?$/).filter({ visible: true })
  await count.waitFor()
  await press("Filter")
  await page.getByRole("checkbox", { name: "Thesis" }).filter({ visible: true }).last().click()
  let isFailing = true
  // The flag is read for each request, so setting it to false later lets them through without
  // removing the route. `abort` acts as a broken connection, not a refusal by the server, and here
  // the new filter stays in place.
  await page.route(/jobs\/by-filter/, (route) => (isFailing ? route.abort() : route.continue()))
  await press("Apply")
  await isShown("Type of positions: 5")
  await app.alert("Something went wrong").waitFor()
  await eventually(async () => expect(await count.count()).toBe(0))

  await press("Map")
  await app.alert("Something went wrong").waitFor()
  isFailing = false
  await press("Refresh")
  await app.alert("Something went wrong").waitFor({ state: "detached" })
  await press("List")
  await count.waitFor()
  // The refresh was pressed on the map, yet the list must have its results too and not ask for
  // another.
  expect(await app.button("Refresh").count()).toBe(0)
})

test("applying a filter that allows nothing leads to what is missing", async () => {
  await app.openSignedIn()
  await app.tab("Career").click()
  await press("Filter")
  const selectAll = app.page.getByRole("checkbox", { name: "Select all" }).first()
  await selectAll.click()
  // Moves the start of the form out of the way, so that the error has to be brought into view by
  // "Apply".
  await app.heading("Perks").evaluate((perks) => perks.scrollIntoView())
  await press("Apply")

  const error = app.page.getByRole("alert").filter({ hasText: "At least one required" }).first()
  const { y: header } = (await app.heading("Career filter").boundingBox())!
  // An error scrolled out at the top would have a smaller y than the header. One without a box
  // gives undefined, which fails and is tried again.
  await eventually(async () => expect((await error.boundingBox())?.y).toBeGreaterThan(header))
  await selectAll.click()
  await error.waitFor({ state: "detached" })
})

test("a student narrows the jobs by place and industry, which counts once it is applied", async () => {
  const { page } = app
  await app.openSignedIn()
  await app.tab("Career").click()
  await app.tab("Jobs").click()
  await press("Filter")

  await press("Edit search area")
  await press("Draw")
  await drawAround(195, 400)
  await app.button("Draw").waitFor()
  await press("Back")
  await isShown("Search areas: 1")

  await page.getByRole("button", { name: "View all" }).filter({ visible: true }).first().click()
  await app.heading("Industries").waitFor()
  const box = (name: string) =>
    page.getByRole("checkbox", { name, exact: true }).filter({ visible: true }).last()
  // Clears the industries first, so that the single one chosen next is all that gets sent.
  await box("Select all").click()
  await page.getByPlaceholder("Search...").filter({ visible: true }).last().fill("games")
  await box("Computer games").click()
  await press("Back")
  await app.button("Remove Computer games").waitFor()

  // The area and the industry are both chosen by now, but nothing may be sent before "Apply".
  expect(await filtersSentTo("jobs")).toEqual([])
  await press("Apply")
  await isShown("Industries: 1")
  // Exactly one filter may have been sent. Its only area is checked by its first point, which
  // leaves the number of points open.
  await eventually(async () =>
    expect(await filtersSentTo("jobs")).toMatchObject([
      { industries: ["computer_games"], areas: [{ 0: { latitude: expect.any(Number) } }] },
    ]),
  )

  await press("Filter")
  await page.getByRole("link", { name: "Clear filters below" }).click()
  await isShown("Entire world")
  // Leaving without "Apply" drops the clearing, so the industry applied earlier still counts.
  await press("Back")
  await isShown("Industries: 1")
  // The filter was applied under Jobs, so the companies must not have been asked with it.
  expect(await filtersSentTo("companies")).toEqual([])
})
