/*
 * Works the filter form of the offers by mouse and keyboard, and checks it from two sides: what
 * the list shows, and the last request that went out for the feed. Choices in the form count only
 * once Apply is pressed; going back drops them. The location question is tested both refused and
 * granted, and the permission is given only after the refusal.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { press } = app

const FEED = "/student-app/v5/offers/by-filter"
const uppsala = { latitude: 59.8586, longitude: 17.6389 }

const openOffers = async () => {
  await app.openSignedIn()
  await app.tab("Offers").click()
  await app.button(/^20% off headphones/).waitFor()
}
const option = (name: RegExp) => app.page.getByRole("radio", { name }).filter({ visible: true })
/**
 * Undefined as long as the feed hasn't been asked for, which makes the comparisons fail instead of
 * throwing on a missing body.
 */
const lastFeedRequest = async () => (await app.control.requests(FEED)).at(-1)

test("a student filters the offers, and finds the list where they left it", async () => {
  const { page } = app
  await openOffers()
  const offer = app.button(/^Night train to the snow/)
  const placeOfOffer = async () => (await offer.boundingBox())?.y ?? 0
  // The wheel scrolls whatever lies under the pointer, so that has to be over the list first.
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 300)
  await eventually(async () => expect(await placeOfOffer()).toBeLessThan(400))
  // This moves the offer down again by up to 60, which is why the later check allows 460 where the
  // first one had 400.
  await page.mouse.wheel(0, -60)
  await app.button("Filter").click()

  await option(/Online offers only/).click()
  await press("Back")
  await offer.waitFor()
  await eventually(async () => expect(await placeOfOffer()).toBeLessThan(460))

  // What wasn't applied is gone.
  await press("Filter")
  expect(await option(/View all/).isChecked()).toBe(true)
  await press("View all")
  // All categories start out chosen, so this click clears them and the next one adds Travel alone.
  // The request below proves it with a single key, "travel".
  await page.getByRole("checkbox", { name: "Select all" }).click()
  await page.getByRole("checkbox", { name: /Travel/ }).click()
  await press("Back")
  await option(/Company name: Z to A/).click()
  // Beneath the button lie the tabs.
  await app.button("Apply").dblclick({ position: { x: 40, y: 24 } })
  await app.button(/^20% off headphones/).waitFor({ state: "hidden" })
  await app.text("Sorted by company: Z to A").waitFor()
  await app.text("Categories: 1").waitFor()
  // An offset of "0" means that the newly sorted list is fetched from its start, not from where
  // the old one had got to.
  expect(await lastFeedRequest()).toMatchObject({
    query: { offset: "0", orderBy: "companyName", sortOrder: "desc" },
    body: { locationType: "all", offerCategoryKeys: ["travel"] },
  })

  // The link goes by the filter that is set, and only empties the form.
  await press("Filter")
  await app.text("Reset filter").click()
  await app.text("All categories").waitFor()
  await press("Back")
  await app.text("Categories: 1").waitFor()
})

test("offers near by wait for the student to share their location", async () => {
  const { page } = app
  await openOffers()
  await press("Filter")
  await option(/Local offers only/).click()
  const question = page.getByRole("alertdialog", { name: "Location permission required" })
  await question.getByRole("button", { name: "Cancel" }).click()
  expect(await option(/Local offers only/).isChecked()).toBe(false)

  // Granted only now, since the question above appears just when the permission is missing.
  await page.context().grantPermissions(["geolocation"])
  await page.context().setGeolocation(uppsala)
  await option(/Local offers only/).click()
  await eventually(async () => expect(await option(/Local offers only/).isChecked()).toBe(true))
  await press("Apply")
  await app.text("Type: Local").waitFor()
  await eventually(async () =>
    expect((await lastFeedRequest())?.body).toMatchObject({ locationType: "local", userLocation: uppsala }),
  )
})

test("arrow keys choose at once, but on their way ask for no location", async () => {
  const { page } = app
  await openOffers()
  await press("Filter")
  await option(/View all/).focus()
  // Two steps down lead from View all to Online offers only, so the first one passes the local
  // option. The step back up lands on it again without a question, and only Space, a real choice,
  // brings that up.
  await page.keyboard.press("ArrowDown")
  await page.keyboard.press("ArrowDown")
  await eventually(async () => expect(await option(/Online offers only/).isChecked()).toBe(true))
  await page.keyboard.press("ArrowUp")
  expect(await page.getByRole("alertdialog").count()).toBe(0)
  await page.keyboard.press("Space")
  await page.getByRole("alertdialog", { name: "Location permission required" }).waitFor()
})
