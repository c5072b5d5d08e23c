/*
 * Exercises the calendar behind the Events tab: saving and scrolling, the pointer that draws
 * attention to it, and the menu on its cards. The first two tests work through ordinary presses.
 * The last one taps at bare coordinates, since its subject is whether a tap gets lost just after a
 * menu has closed.
 */
import type { Locator } from "playwright-core"

import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { openScreen } from "./support/everyScreen"
import { settle } from "./support/settle"

const app = useApp()
const { button, press, tab } = app

const API = "/student-app"

test("a student finds an event in the calendar, saves it, and sees what comes later", async () => {
  await app.openSignedIn()
  await tab("Events").click()
  const card = button(/^Study hall with tutors, /)
  await card.locator("..").getByRole("button", { name: "Save", exact: true }).click()
  await eventually(async () => {
    const [saving] = await app.control.requests(`${API}/v3/activities/activity/study-hall/save`)
    expect(saving?.method).toBe("POST")
  })

  // The wheel acts on whatever lies under the mouse, so the mouse has to be over the list first.
  await card.hover()
  await eventually(async () => {
    // Scrolling is part of what is retried: each attempt moves on by up to 2000 pixels until the
    // later event turns up.
    await app.page.mouse.wheel(0, 2000)
    expect(await button(/^Auditions for the choir, /).count()).toBe(1)
  })

  await press("Profile")
  await app.text("Saved events").waitFor()
  await button(/^Study hall with tutors, /).waitFor()
})

test("the pointer to the calendar gives way to an open sheet", async () => {
  await app.control.changeUser("uma@kivo.test", { verified: true })
  await app.openSignedIn("uma@kivo.test")
  await press("Skip")
  const pointer = button(/^We've moved a few things around/)
  await pointer.waitFor()

  await openScreen(app, "departmentDetail", { departmentKey: "formula-fyris" })
  await app.shown("link", /^Belongs to/).click()
  await pointer.waitFor({ state: "hidden" })
  await app.page.keyboard.press("Escape")
  await pointer.waitFor()
})

test("a tap right after a menu has closed isn't lost, neither on its own button nor on another", async () => {
  const { page } = app
  await app.openSignedIn()
  await tab("Events").click()
  const card = button(/^Study hall with tutors, /)
  const opener = card.locator("..").getByRole("button", { name: "Menu" })
  const menu = page.getByRole("dialog", { name: "Menu" })
  // `every` is true for an empty list, so a menu that has left the page counts as out of sight,
  // just like one below the lower edge.
  const isOutOfSight = () =>
    menu.evaluateAll((found) => found.every((box) => box.getBoundingClientRect().top >= innerHeight))
  const tapOnceClosed = async (target: Locator) => {
    await settle(page)
    await menu.waitFor()
    // Measured beforehand, so that the tap can go to plain coordinates. A tap on the locator would
    // first wait until the target could receive it, and hide the very loss this looks for.
    const { x, y, width, height } = (await target.boundingBox())!
    await page.touchscreen.tap(100, 12)
    await eventually(async () => expect(await isOutOfSight()).toBe(true))
    await page.waitForTimeout(150) // The menu's frame follows. It stays in the page for longer than that.
    await page.touchscreen.tap(x + width / 2, y + height / 2)
  }

  await opener.tap()
  // The last tap of this call opens the menu again, which is what the next call waits for.
  await tapOnceClosed(opener)
  await tapOnceClosed(tab("Offers"))
  await card.waitFor({ state: "hidden" })
})
