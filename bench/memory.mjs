import { launchBrowser, openPage } from "./openPage.mjs"
import { signIn, startApp } from "./startApp.mjs"

const SCREENS = 50
/** Milliseconds for what the last screen has asked for to come in. */
const LAST_REPLIES = 1000
/** The browser goes on compiling what runs often, which fills the same memory. */
const WITHOUT_COMPILERS = "--js-flags=--no-opt --no-maglev --no-sparkplug"

/** Opens the event, the job and the company in turn, each from the tab that lists it. */
const details = [
  ["Home", /^Summer on the turbines, /],
  ["Events", /^24-hour hackathon, /],
  ["Career", /^Kvarnby Banken, /],
]

const openDetails = async (page, count) => {
  for (const [tab, name] of details) {
    await page.getByRole("tab", { name: tab, exact: true }).click()
    for (let opened = 0; opened < count / details.length; opened++) {
      await page.getByRole("button", { name }).filter({ visible: true }).first().click()
      const back = page.getByRole("button", { name: "Back", exact: true }).filter({ visible: true }).last()
      await back.click()
      await back.waitFor({ state: "detached" })
    }
  }
}

export const benchMemory = async () => {
  const [app, browser] = await Promise.all([startApp(), launchBrowser([WITHOUT_COMPILERS])])
  const { page, devTools } = await openPage(browser)
  const measure = async () => {
    await page.waitForTimeout(LAST_REPLIES)
    await devTools.send("HeapProfiler.collectGarbage")
    return (await devTools.send("Runtime.getHeapUsage")).usedSize
  }
  await signIn(page, app.url)
  // The first ones fill caches
  await openDetails(page, SCREENS)
  const before = await measure()
  await openDetails(page, SCREENS)
  const after = await measure()
  await browser.close()
  app.close()

  return [{ name: "Memory after 50 more detail screens", value: after / before, goal: 1.05, unit: "times" }]
}
