/*
 * Uses the app by keyboard alone where it can, and watches where the focus goes as screens, menus
 * and sheets open and close. `getFocus` reads the focused element in the page, and `tabTo` builds
 * on it to walk to a control while checking each stop on the way; `pressKey` and `openTab` add the
 * key that sets the control off. After something closes, `expectFocus` checks that the focus is
 * back where it came from.
 */
import type { Page } from "playwright-core"

import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { openScreen } from "./support/everyScreen"
import { settle } from "./support/settle"

const app = useApp()

const PATIENCE = 60

/** What has the keyboard's focus, and whether people can see that. */
const getFocus = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement
    // Browsers name the body as active when nothing has the focus, so both cases count as none.
    if (!element || element === document.body) return undefined

    const { left, right, top, bottom } = element.getBoundingClientRect()
    const [x, y] = [(left + right) / 2, (top + bottom) / 2]
    // Asks what lies at the element's centre. If that is neither inside the element nor around it,
    // something else covers it; outside the window there is no hit at all.
    const hit = document.elementFromPoint(x, y)
    const { boxShadow } = getComputedStyle(element)
    return {
      name:
        element.getAttribute("aria-label") ??
        element.getAttribute("placeholder") ??
        element.textContent ??
        "",
      html: element.outerHTML.slice(0, 300),
      isSeen: Boolean(hit && (element.contains(hit) || hit.contains(element))),
      isMarked: element.matches("input, textarea") || boxShadow !== "none",
    }
  })

/** Presses Tab until the control has the focus. Whatever has it on the way must be named, and seen to have it. */
const tabTo = async (name: string | RegExp, key = "Tab") => {
  const passed: string[] = []
  // The limit ends the walk when the control can't be reached, as the focus could otherwise go
  // round forever.
  for (let press = 0; press < PATIENCE; press++) {
    await app.page.keyboard.press(key)
    const focus = await getFocus(app.page)
    // The focus may be on nothing for a moment, for instance between the page's end and its start.
    // That uses up a press but is no mistake.
    if (!focus) continue
    passed.push(focus.name)
    if (!focus.name || !focus.isMarked) throw new Error(`${focus.html} has the focus, but no name or no mark`)
    // A string must be the whole name, while a pattern may match a part, as `/^Belongs to/` would.
    if (typeof name === "string" ? focus.name === name : name.test(focus.name)) {
      // Scrolling to the control can take a moment, so being seen is waited for, while the name
      // and the mark must be there at once.
      await eventually(async () => expect(await getFocus(app.page)).toMatchObject({ isSeen: true }))
      return
    }
  }
  throw new Error(`Tab doesn't get to ${name}, only to: ${passed.join(" | ")}`)
}
/** The bar of the tabs comes last, after a feed that may have no end. */
const openTab = async (name: string) => {
  await tabTo(name, "Shift+Tab")
  await app.page.keyboard.press(" ")
}
const pressKey = async (name: string | RegExp, key = "Enter") => {
  await tabTo(name)
  await app.page.keyboard.press(key)
}
/**
 * `toMatch` accepts a string as a part of the name, so this is looser than `tabTo`. With nothing
 * focused the name is undefined, which fails the attempt and has it tried again.
 */
const expectFocus = (name: string | RegExp) =>
  eventually(async () => expect((await getFocus(app.page))?.name).toMatch(name))

test("a student signs in and buys a ticket without a pointer", async () => {
  await app.open()
  await app.button("Sign in").waitFor()
  await pressKey("Sign in")
  await tabTo("Email address", "Shift+Tab")
  await app.page.keyboard.type("ada@kivo.test")
  await tabTo("Password")
  await app.page.keyboard.type("kivo-sample")
  await pressKey("Sign in")
  await app.tabs().waitFor()

  await openTab("Events")
  await app.button(/^Klubbkväll på Kajplats/).waitFor()
  await pressKey(/^Klubbkväll på Kajplats/)
  await app.button("Buy").waitFor()
  await pressKey("Buy")
  await app.shown("group", "Entrance").waitFor()
  await pressKey("Increase")
  // The space bar instead of Enter, as buttons have to answer to both.
  await pressKey("Continue", " ")
  await pressKey("Reserve ticket")
  await app.button("Complete purchase").waitFor()
})

test("a menu keeps the focus while it is open, and gives it back", async () => {
  await app.openSignedIn(undefined, "/activityDetail/club-night")
  await app.button("View your tickets").waitFor()
  await app.button("Menu").waitFor()
  await pressKey("Menu")
  const menu = app.page.getByRole("dialog", { name: "Menu" })
  await menu.waitFor()
  // Twelve steps are meant to go past the menu's last control, so the focus has to come round to
  // the first instead of leaving.
  for (let press = 0; press < 12; press++) {
    await app.page.keyboard.press("Tab")
    expect(await menu.evaluate((card) => card.contains(document.activeElement))).toBe(true)
  }
  const { x, y } = (await menu.boundingBox())!
  const handleDistance = 8
  // The click lands 8 points above the menu's box. Escape must still close the menu after it, and
  // the focus must still return.
  await app.page.mouse.click(x + 20, y - handleDistance)
  await app.page.keyboard.press("Escape")
  await expectFocus("Menu")
})

test("a header's buttons come without a menu that would take the focus and be gone", async () => {
  // A menu that shows briefly would be gone before a test could look. The observer therefore runs
  // in the page from its start and leaves a lasting mark on the body when it sees one.
  await app.page.addInitScript(() => {
    new MutationObserver(() => {
      const menu = [...document.querySelectorAll("[role=button][aria-label=Menu]")].find(
        (button) =>
          button.checkVisibility({ visibilityProperty: true }) && button.getBoundingClientRect().top < 50,
      )
      if (menu) document.body.dataset.hadMenu = "true"
    }).observe(document, { attributeFilter: ["style"], childList: true, subtree: true })
  })
  // The second of delay holds the tickets back, which gives a premature menu time to appear.
  await app.control.replyWith({ method: "GET", path: "/student-app/v4/tickets/by-activity", delayMs: 1000 })
  await app.openSignedIn(undefined, "/activityDetail/club-night")
  await app.button("View your tickets").waitFor()
  expect(await app.page.evaluate(() => document.body.dataset.hadMenu)).toBeUndefined()
})

test("a map's sheet opens fully for the keyboard, and goes back to its place", async () => {
  await app.openSignedIn()
  await app.tab("Career").click()
  await app.button(/^Nordljus Energi/).waitFor()
  for (const name of ["Map", "2 places", "Sisu Saimaa"]) await app.press(name)
  const sheet = app.page.getByRole("dialog", { name: "Sisu Saimaa" })
  await sheet.getByRole("link", { name: "Instagram" }).waitFor()
  // The place is measured only once the sheet has stopped moving, as it is what the sheet must
  // return to in the end.
  await settle(app.page)
  const place = await sheet.boundingBox()

  await tabTo("Instagram")
  // The button to shrink the sheet is there because the focus on a link within has opened it
  // fully.
  await sheet.getByRole("button", { name: "See less" }).click()
  await eventually(async () => expect((await sheet.boundingBox())?.y).toBeCloseTo(place!.y, 0))
})

test("who has reacted can be closed again, also with Escape", async () => {
  await app.openSignedIn()
  const list = app.page.getByRole("dialog", { name: "Reactions" })
  // The screen is opened anew for each way of closing it, so that both start from the same state.
  for (const close of [() => app.press("Back"), () => app.page.keyboard.press("Escape")]) {
    await openScreen(app, "reactions", { targetType: "post", targetKey: "hackathon-team", reaction: "all" })
    await list.waitFor()
    await close()
    await list.waitFor({ state: "detached" })
  }
})

test("going back leads to what opened the screen", async () => {
  await app.openSignedIn()
  await app.tab("Events").click()
  await app.button(/^Klubbkväll på Kajplats/).waitFor()
  await pressKey(/^Klubbkväll på Kajplats/)
  await app.button("Buy").waitFor()
  await pressKey("Back")
  // The focus must be on the event that was opened, not at the top of the feed.
  await expectFocus(/^Klubbkväll på Kajplats/)
})

test("what a menu opens has the keyboard, and gives it back to what has opened the menu", async () => {
  await app.openSignedIn()
  await openScreen(app, "companies", { companyKeys: ["pixelverket"] })
  await app.button("Menu").waitFor()
  // One item opens a dialog and the other an alert dialog, and the focus has to go round the same
  // way for both.
  const steps = [
    { item: /Connect$/, opened: app.page.getByRole("dialog", { name: /^Do you want to connect/ }) },
    { item: /Share$/, opened: app.page.getByRole("alertdialog", { name: /^Copied/ }) },
  ]
  for (const { item, opened } of steps) {
    const menu = app.page.getByRole("dialog", { name: "Menu" })
    await app.button("Menu").press("Enter")
    await menu.waitFor()
    await pressKey(item)
    await opened.waitFor()
    // Both menu and new dialog are waited for, because the closing menu gives its focus back and
    // could take it from what has just opened.
    await menu.waitFor({ state: "detached" })
    // The focus may be on something inside the dialog or on the dialog itself; `or` accepts both,
    // and exactly one element may match.
    expect(
      await opened
        .locator(":focus")
        .or(opened.and(app.page.locator(":focus")))
        .count(),
    ).toBe(1)

    await app.page.keyboard.press("Escape")
    await opened.waitFor({ state: "detached" })
    // The menu item that opened the dialog is gone by now, so the focus has to return to the
    // button behind it.
    await expectFocus("Menu")
  }
})

test("a second press on what opens a sheet leaves it open, and the keyboard to it", async () => {
  await app.openSignedIn(undefined, "/department/formula-fyris")
  const link = app.shown("link", /^Belongs to/)
  const sheet = app.page.getByRole("dialog", { name: "Formula Fyris" })
  // Two clicks in quick succession must neither close the sheet again nor leave a second one,
  // which the last wait would find.
  await link.click({ clickCount: 2 })
  await sheet.waitFor()
  // A press that comes before the sheet has covered the link
  await link.evaluate((element: HTMLElement) => element.focus())
  await expectFocus("Formula Fyris")
  await app.page.keyboard.press("Escape")
  await sheet.waitFor({ state: "detached" })
})
