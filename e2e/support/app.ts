import type { BrowserContext, Locator, Page } from "playwright-core"

import type { TestHandle } from "../../app/platform/testHandle/contract"
import { startBackend } from "../../backend/startBackend"
import { controlOf } from "./Control"
import { useBrowserPage } from "./useBrowserPage"

type Role = Parameters<Locator["getByRole"]>[0]
type BrowserState = Awaited<ReturnType<BrowserContext["storageState"]>>

/**
 * The built app with a backend of its own, in a phone-sized browser. Each test gets fresh sample data and an
 * empty browser, and fails when the page throws.
 */
export const useApp = (browserArguments: string[] = []) => {
  let backend: Awaited<ReturnType<typeof startBackend>>
  const browser = useBrowserPage({}, browserArguments)
  const signedIn = new Map<string, BrowserState>()

  /** The topmost one, as the screens beneath stay on the page. */
  const shown = (role: Role, name: string | RegExp) =>
    app.page.getByRole(role, { name, exact: true }).filter({ visible: true }).last()

  const app = {
    get page() {
      return browser.page
    },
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
    signIn: async (email = "ada@kivo.test", password = "kivo-sample", other?: Page) => {
      const page = other ?? app.page
      const signIn = page.getByRole("button", { name: "Sign in" })
      await signIn.click()
      await page.getByLabel("Email address").fill(email)
      await page.getByLabel("Password", { exact: true }).fill(password)
      await signIn.click()
    },
    /** Signs in through the form the first time; later tests of the file take over what the browser kept. */
    openSignedIn: async (email = "ada@kivo.test", path = "/") => {
      const context = app.page.context()
      const kept = signedIn.get(email)
      if (kept) await context.setStorageState(kept)
      await app.open(path)
      if (!kept) await app.signIn(email)
      await app.tabs().waitFor()
      if (!kept) signedIn.set(email, await context.storageState({ indexedDB: true }))
    },

    press: (name: string | RegExp) => app.button(name).click(),
    button: (name: string | RegExp) => shown("button", name),
    heading: (name: string | RegExp) => shown("heading", name),
    tab: (name: string) => shown("tab", name),
    tabs: () => app.page.getByRole("tablist").last(),
    field: (label: string) => app.page.getByLabel(label, { exact: true }).filter({ visible: true }).last(),
    alert: (text: string) => app.page.getByRole("alert").filter({ hasText: text }),
  }

  beforeAll(async () => {
    backend = await startBackend({ port: 0, web: process.env.APP_BUILD ?? "dist/test", log: false })
    app.url = backend.url
    app.control = controlOf(backend.url)
  })
  beforeEach(() => app.control.reset())
  afterAll(() => backend?.close())

  return app
}
