import { chromium } from "playwright-core"

import { findBrowser } from "../scripts/browser.mjs"

const THROTTLING = 4
/** A new window keeps the browser busy for a moment, which would count for whatever is opened in it first. */
const WINDOW_OPENING = 700

export const launchBrowser = (options = []) =>
  chromium.launch({
    executablePath: findBrowser(),
    args: ["--disable-background-networking", ...options],
  })

/** An empty phone-sized page. `slowDown` makes it about as slow as a cheap phone. */
export const openPage = async (browser, storageState) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: "en-GB",
    storageState,
  })
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  await page.waitForTimeout(WINDOW_OPENING)
  const slowDown = () => devTools.send("Emulation.setCPUThrottlingRate", { rate: THROTTLING })
  return { page, devTools, slowDown, close: () => context.close() }
}
