/*
 * Drives the app's search field in a browser: typing, a failed request, opening a hit, changing
 * tabs and scrolling the results. The tests share one app object, and each signs in before it
 * touches the field. Results come while the student types, so a reply that should fail is arranged
 * before the first key.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { button, heading, press } = app

const SEARCH = { method: "POST", path: "/student-app/v5/search" }

const field = () => app.page.getByPlaceholder("Search Kivo").filter({ visible: true }).last()
/** How far the list around a row has been scrolled. */
const getScrollOffset = (row: Element) => {
  // Climbs to the nearest ancestor that scrolls, or to the root element if there is none. It runs
  // inside the page, so it can't use anything else from this module.
  let list = row
  while (list.parentElement && !/auto|scroll/.test(getComputedStyle(list).overflowY))
    list = list.parentElement
  return list.scrollTop
}
const suggestions = () => heading("Explore your campus")

test("a student finds an event while typing, and comes back to the tab as it was", async () => {
  await app.openSignedIn()
  await app.tab("Events").click()
  await field().click()
  await suggestions().waitFor()

  // Refresh has to repeat the search with the text still in the field, as nothing is typed again.
  await app.control.replyWith({ ...SEARCH, status: 400 })
  await field().pressSequentially("auditions")
  await app.page.getByRole("alert").filter({ visible: true }).waitFor()
  await press("Refresh")
  await app.text("1 result found").waitFor()

  await press(/^Auditions for the choir, /)
  await heading("Auditions for the choir").waitFor()
  await press("Back")
  await eventually(async () => expect(await field().inputValue()).toBe(""))
  expect(await suggestions().count()).toBe(0)
  await button(/^Study hall with tutors, /).waitFor()
})

test("a search ends when the student goes to another tab", async () => {
  await app.openSignedIn()
  await field().click()
  await field().pressSequentially("auditions")
  await app.text("1 result found").waitFor()

  await app.tab("Events").click()
  await button(/^Study hall with tutors, /).waitFor()
  await field().click()
  await suggestions().waitFor()
  await app.tab("Home").click()
  await eventually(async () => expect(await field().inputValue()).toBe(""))
})

test("a new result shows its best hits, however far the one before was scrolled", async () => {
  await app.openSignedIn()
  await field().click()
  await field().pressSequentially("a")
  const header = app.page
    .getByText(/^\d+ results? found$/)
    .filter({ visible: true })
    .first()
  await header.waitFor()
  const getOffset = () => header.evaluate(getScrollOffset)
  const before = await header.textContent()

  await app.page.mouse.move(195, 500)
  await app.page.mouse.wheel(0, 900)
  // The list must really have moved before the next letter, or the final offset of 0 would prove
  // nothing.
  await eventually(async () => expect(await getOffset()).toBeGreaterThan(800))
  await field().pressSequentially("n")
  // Until the header changes, the list still belongs to "a", so the offset is looked at only
  // afterwards.
  await eventually(async () => expect(await header.textContent()).not.toBe(before))
  await eventually(async () => expect(await getOffset()).toBe(0))
})
