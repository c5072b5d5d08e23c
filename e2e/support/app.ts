import { chromium, type Browser, type BrowserContext, type Page } from "playwright-core"

import type { TestHandle } from "../../app/platform/testHandle/contract"
import { startBackend } from "../../backend/startBackend"
import { controlOf } from "./Control"
import { findBrowser } from "./findBrowser"

const PHONE = { width: 390, height: 844 }
const QUIET = ["--disable-background-networking", "--disable-component-update", "--disable-sync"]

/**
 * The built app with a backend of its own, in a phone-sized browser. Each test gets fresh sample data and an
 * empty browser, and fails when the page throws.
 */
export const useApp = () => {
  let browser: Browser
  let context: BrowserContext
  let backend: Awaited<ReturnType<typeof startBackend>>
  let pageErrors: Error[] = []

  const app = {
    page: undefined as unknown as Page,
    url: "",
    control: undefined as unknown as ReturnType<typeof controlOf>,
    /** Runs in each page that opens, before the app first renders. */
    atStart: (prepare: (kivo: TestHandle) => void) =>
      app.page.addInitScript(`Object.defineProperty(window, "kivo", {
        configurable: true,
        set(kivo) {
          Object.defineProperty(window, "kivo", { value: kivo })
          ;(${prepare})(kivo)
        },
      })`),
    open: (path = "/") => app.page.goto(app.url + path),
    signIn: async (email = "ada@kivo.test", password = "kivo-sample") => {
      await app.page.getByLabel("E-mail").fill(email)
      await app.page.getByLabel("Password", { exact: true }).fill(password)
      await app.page.getByRole("button", { name: "Sign in" }).click()
    },
    openSignedIn: async () => {
      await app.open()
      await app.signIn()
      await app.page.getByRole("tablist").waitFor()
    },
  }

  beforeAll(async () => {
    backend = await startBackend({ port: 0, web: "dist/test", log: false })
    browser = await chromium.launch({ executablePath: findBrowser(), args: QUIET })
    app.url = backend.url
    app.control = controlOf(backend.url)
  })

  beforeEach(async () => {
    await app.control.reset()
    context = await browser.newContext({ viewport: PHONE, hasTouch: true, locale: "en-GB" })
    app.page = await context.newPage()
    pageErrors = []
    app.page.on("pageerror", (error) => pageErrors.push(error))
  })

  afterEach(async () => {
    await context.close()
    expect(pageErrors).toEqual([])
  })

  afterAll(async () => {
    await browser?.close()
    await backend?.close()
  })

  return app
}
