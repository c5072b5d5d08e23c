import { join } from "node:path"

import {
  chromium,
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  type Page,
} from "playwright-core"

import { findBrowser } from "./findBrowser"

const PHONE = { width: 390, height: 844 }
const QUIET = ["--disable-background-networking", "--disable-component-update", "--disable-sync"]

/** A page in a phone-sized browser. Each test gets an empty one, and fails when the page throws. */
export const useBrowserPage = (options: BrowserContextOptions = {}, browserArguments: string[] = []) => {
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
    browser = await chromium.launch({
      executablePath: join(__dirname, "quietBrowser"),
      env: { ...process.env, CHROMIUM_PATH: findBrowser() },
      args: [...QUIET, ...browserArguments],
    })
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
