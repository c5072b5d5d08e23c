import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { openScreen } from "./support/everyScreen"
import { findOutOfReach } from "./support/findOutOfReach"
import { settle } from "./support/settle"

const app = useApp()

const UPRIGHT = { width: 390, height: 844 }
const SIDEWAYS = { width: 844, height: 390 }
const WIDE = { width: 1280, height: 800 }

/** How far the list that fills the screen ends above the window's lower edge. */
const getGapBelowList = () =>
  app.page.evaluate(() => {
    let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    while (element && !/auto|scroll/.test(getComputedStyle(element).overflowY))
      element = element.parentElement
    return innerHeight - element!.getBoundingClientRect().bottom
  })

const activityKey = "club-night"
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
    await app.page.setViewportSize(before)
    await openScreen(app, name, params)
    await settle(app.page)
    await app.page.setViewportSize(after)
    const place = JSON.stringify([name, params])
    await eventually(async () => expect([place, await findOutOfReach(app.page)]).toEqual([place, []]))
    const lineHeight = 1
    if (name === "bottomTabs") expect(Math.abs(await getGapBelowList())).toBeLessThanOrEqual(lineHeight)
  }
})

test("the tab bar leaves an enlarged ticket code free, also sideways", async () => {
  await app.page.setViewportSize(SIDEWAYS)
  await app.openSignedIn()
  await openScreen(app, "ticketStack", { screen: "ticketScreen", params: { activityKey } })
  const code = app.page.getByLabel("QR code").filter({ visible: true })
  await code.first().click()
  await settle(app.page)
  const { y, height } = (await code.last().boundingBox())!
  expect(y).toBeGreaterThanOrEqual(0)
  expect(y + height).toBeLessThan((await app.tabs().boundingBox())!.y)
})
