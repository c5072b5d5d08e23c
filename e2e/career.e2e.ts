/*
 * Takes students through the Career tab: the company list, the map with its sheet, saving a job,
 * and the introduction for someone new. One test measures running animations instead of content.
 * The introduction is told by the position of its slides, and the locked state of the companies by
 * a request that must not be sent.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { button, heading, press, tab } = app

const COMPANIES = "/student-app/v4/companies"
const JOBS = "/student-app/v4/jobs"

/** The slides stand side by side, so that those beside the one in view are on the page as well. */
const slideIn = (title: string) =>
  eventually(async () => {
    // The slide in view has its heading 32 pixels from the left edge. An x of 31.8 rounds to 32
    // and passes, while a slide still on its way is tried again, as is a heading without a box,
    // which gives -1.
    const box = await heading(title).boundingBox()
    expect(Math.round(box?.x ?? -1)).toBe(32)
  })

test("nothing goes on moving out of sight once the companies have come", async () => {
  await app.openSignedIn()
  await tab("Career").click()
  await button(/^Nordljus Energi/).waitFor()
  // Runs inside the page and counts animations anywhere in the document, including those on
  // elements nobody can see.
  const countMoving = () => document.getAnimations().filter(({ playState }) => playState === "running").length
  await eventually(async () => expect(await app.page.evaluate(countMoving)).toBe(0))
})

test("a student finds a company on the map, and saves a job of the list", async () => {
  const { page } = app
  await app.openSignedIn()
  await tab("Career").click()
  await button(/^Nordljus Energi/).waitFor()

  await press("Map")
  await press("2 places")
  await press("Sisu Saimaa")
  const sheet = page.getByRole("dialog", { name: "Sisu Saimaa" })
  // The drag begins on the button itself and goes up in ten small moves. It must open the sheet
  // fully, which the change to "See less" shows.
  await sheet.getByRole("button", { name: "See more" }).hover()
  await page.mouse.down()
  await page.mouse.move(195, 60, { steps: 10 })
  await page.mouse.up()
  await sheet.getByRole("button", { name: "See less" }).click()
  await sheet.getByRole("button", { name: "See more" }).waitFor()

  await tab("Jobs").click()
  await sheet.waitFor({ state: "hidden" })
  await button(/^Summer on the turbines/)
    .locator("..")
    .getByRole("button", { name: "Save", exact: true })
    .first()
    .click()
  await eventually(async () => {
    const [save] = await app.control.requests(`${JOBS}/save`)
    expect(save?.body).toEqual({ jobKeys: ["turbine-summer"] })
  })
})

test("a new student is introduced to the career tab, and opens it up by adding a subject", async () => {
  const { page } = app
  await app.control.changeUser("uma@kivo.test", { verified: true })
  await app.openSignedIn("uma@kivo.test")
  await press("Skip")
  await tab("Career").click()
  await press("Explore features")
  await slideIn("Filter & explore")
  await press("Next")
  await slideIn("Follow")
  await press("Next")
  await press("Get started")

  await press(/^Nordljus Energi/)
  await page.getByTestId("onboarding-highlight").waitFor()
  // Without a subject, pressing a company points to what is missing instead of opening it, so its
  // details may not be requested. The same press opens the company once a subject is saved.
  expect(await app.control.requests(`${COMPANIES}/nordljus-energi`)).toEqual([])

  await press("Add your subject")
  await press("Business and law")
  await page.getByRole("checkbox", { name: "Law" }).click()
  await press("Save")
  await button("Filter").waitFor()
  await press(/^Nordljus Energi/)
  await heading("Nordljus Energi").waitFor()
})
