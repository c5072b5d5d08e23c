import type { Browser, BrowserContext, BrowserContextOptions, Page } from "playwright-core"

import { launchChromium } from "./launchChromium"

const PHONE = { width: 390, height: 844 }

/** A page in a phone-sized browser. Each test gets an empty one, and fails when the page throws. */
export const useBrowserPage = (
  options: BrowserContextOptions = {},
  browserArguments: string[] = [],
  launch = launchChromium,
) => {
  let browser: Browser
  let contexts: BrowserContext[] = []
  let pageErrors: Error[] = []

  const openOther = async () => {
    const context = await browser.newContext({
      viewport: PHONE,
      hasTouch: true,
      locale: "en-GB",
      ...options,
    })
    contexts.push(context)
    const page = await context.newPage()
    page.on("pageerror", (error) => pageErrors.push(error))
    return page
  }
  const opened = { page: undefined as unknown as Page, openOther }

  beforeAll(async () => {
    browser = await launch(browserArguments)
  })

  beforeEach(async () => {
    pageErrors = []
    opened.page = await openOther()
  })

  /** What a test answers itself may still be on its way, and would fail the next test. */
  const close = async (context: BrowserContext) => {
    const routed = [context, ...context.pages()]
    await Promise.all(routed.map((each) => each.unrouteAll({ behavior: "ignoreErrors" })))
    await context.close()
  }

  afterEach(async () => {
    await Promise.all(contexts.map(close))
    contexts = []
    expect(pageErrors).toEqual([])
  })

  afterAll(() => browser?.close())

  return opened
}
