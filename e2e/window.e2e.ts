/*
 * Drives the app in a browser page and measures its layout at several window sizes. Each test sets
 * the viewport before it opens the app, waits with `settle` or `eventually` until the layout has
 * come to rest, and then reads positions out of the page itself. The tests share one `app`, and
 * the size constants decide which form of the window a test sees.
 */
import type { Locator } from "playwright-core"

import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { openScreen } from "./support/everyScreen"
import { findOutOfReach } from "./support/findOutOfReach"
import { settle } from "./support/settle"
import { signUpSteps } from "./support/signUpSteps"

const app = useApp()

const UPRIGHT = { width: 390, height: 844 }
const SIDEWAYS = { width: 844, height: 390 }
const WIDE = { width: 1280, height: 800 }

/** How far the list that fills the screen ends above the window's lower edge. */
const getGapBelowList = () =>
  app.page.evaluate(() => {
    // Starts at whatever is drawn in the middle of the window and climbs to the nearest ancestor
    // that scrolls vertically. If none does, `element` ends as null and the evaluation throws
    // instead of returning a number.
    let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    while (element && !/auto|scroll/.test(getComputedStyle(element).overflowY))
      element = element.parentElement
    return innerHeight - element!.getBoundingClientRect().bottom
  })

const activityKey = "club-night"
/**
 * The name and params go to `openScreen` as they stand; for nested navigators the inner `screen`
 * picks the tab or stack, and its own `params` pick the screen within.
 */
const SCREENS: [name: string, params: object][] = [
  ["bottomTabs", { screen: "homeStack", params: { screen: "home" } }],
  ["bottomTabs", { screen: "calendarStack", params: { screen: "calendar" } }],
  ["bottomTabs", { screen: "membershipStack", params: { screen: "membershipTypes" } }],
  ["notifications", {}],
  ["activityDetail", { activityKey }],
  ["ticketStack", { screen: "ticketScreen", params: { activityKey } }],
]

test.each([
  ["opened wide and turned upright", WIDE, UPRIGHT],
  ["opened upright and turned sideways", UPRIGHT, SIDEWAYS],
])("screens that were %s fill the window, and no more than that", async (_, before, after) => {
  await app.page.setViewportSize(before)
  await app.openSignedIn()
  for (const [name, params] of SCREENS) {
    // The previous round left the window at the `after` size, so it is set back first: each screen
    // has to be opened at one size and live through the change to the other.
    await app.page.setViewportSize(before)
    await openScreen(app, name, params)
    await settle(app.page)
    await app.page.setViewportSize(after)
    // Stands on both sides of the comparison, so that a failure prints which screen it was,
    // besides the elements out of reach.
    const place = JSON.stringify([name, params])
    await eventually(async () => expect([place, await findOutOfReach(app.page)]).toEqual([place, []]))
    // Tolerance in pixels, either way: a list that ends 1 above or 1 below the window's edge
    // passes, 2 does not.
    const lineHeight = 1
    if (name === "bottomTabs")
      await eventually(async () => expect(Math.abs(await getGapBelowList())).toBeLessThanOrEqual(lineHeight))
  }
})

/** As phones' browsers do it: the page keeps its size, and less of it is in sight. */
const openKeyboard = () =>
  app.page.evaluate(() => {
    const height = innerHeight - 336
    // Defined on the object itself, this hides the inherited getter, while `innerHeight` stays as
    // it was. In a window 664 high, `visualViewport.height` becomes 328.
    Object.defineProperty(visualViewport, "height", { get: () => height })
    // Redefining the property fires nothing, so listeners hear of the new height only through this
    // event.
    visualViewport!.dispatchEvent(new Event("resize"))
  })

const openSchools = async () => {
  const { choose, start } = signUpSteps(app)
  await app.open()
  await start()
  await choose("Select country", "Sweden")
  await app.select("Select school").click()
  await app.page.getByRole("radio", { name: "Talmu" }).waitFor()
}
/**
 * Returns a function, so that the table below can hold it and the app opens only after the test
 * has set the viewport.
 */
const openSignedIn = (name: string, params: object) => async () => {
  await app.openSignedIn()
  await openScreen(app, name, params)
}

test.each([
  ["the search for a school", openSchools],
  ["an event's cover", openSignedIn("activityDetail", { activityKey })],
  ["a membership's card", openSignedIn("membershipDetail", { membershipTypeKey: "choir-singer" })],
])("the on-screen keyboard moves nothing: %s", async (_, open) => {
  await app.page.setViewportSize({ width: 390, height: 664 }) // what the browser's own bars leave
  await open()
  await settle(app.page)
  // A handle keeps the elements themselves in the page; a plain `evaluate` would serialise them,
  // and the same nodes could not be measured again. Only elements without child elements are kept,
  // as a moved container shows in its leaves.
  const places = await app.page.evaluateHandle(() =>
    [...document.querySelectorAll("#root *")]
      .filter((element) => element.childElementCount === 0)
      .map((element) => ({ element, place: JSON.stringify(element.getBoundingClientRect()) })),
  )
  await openKeyboard()
  await settle(app.page)
  // Gives back a readable name for each element whose rectangle differs, so the failure says what
  // moved. One that has left the document measures as all zeros and so counts as moved too.
  const moved = await places.evaluate((all) =>
    all
      .filter(({ element, place }) => JSON.stringify(element.getBoundingClientRect()) !== place)
      .map(({ element }) => element.ariaLabel || element.textContent || element.className),
  )
  expect(moved).toEqual([])
})

const WINDOWS = [
  ["on a laptop", WIDE],
  ["on a phone on its side", SIDEWAYS],
] as const

test.each(WINDOWS)("the tab bar leaves a ticket's code free %s, also the enlarged one", async (_, size) => {
  await app.page.setViewportSize(size)
  await app.openSignedIn()
  await openScreen(app, "ticketStack", { screen: "ticketScreen", params: { activityKey } })
  // A locator is looked up anew at each use: after the click, `last()` can find the enlarged code,
  // which did not exist before.
  const code = app.page.getByLabel("QR code").filter({ visible: true })
  const expectInSight = async (shown: Locator) => {
    await settle(app.page)
    const { y, height } = (await shown.boundingBox())!
    expect(y).toBeGreaterThanOrEqual(0)
    expect(y + height).toBeLessThan((await app.tabs().boundingBox())!.y)
  }
  await expectInSight(code.first())
  await code.first().click()
  await expectInSight(code.last())
})

test.each(WINDOWS)("no picture of the home feed fills the window %s", async (_, size) => {
  await app.page.setViewportSize(size)
  await app.openSignedIn()
  // `evaluateAll` does not wait for elements, so the feed's text has to be there first.
  await app.text("Summer on the turbines").waitFor()
  const heights = await app.page
    .locator("img")
    .evaluateAll((pictures) => pictures.map((picture) => picture.clientHeight))
  // `clientHeight` is a whole number, so the limit is rounded up: a window 800 high allows 534.
  expect(Math.max(...heights)).toBeLessThanOrEqual(Math.ceil((2 / 3) * size.height))
})
