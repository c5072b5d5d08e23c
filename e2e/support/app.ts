import type { BrowserContext } from "playwright-core"

import type { Language } from "../../app/i18n/translations"
import type { TestHandle } from "../../app/platform/testHandle/contract"
import { startBackend } from "../../backend/startBackend"
import { controlOf } from "./Control"
import type { launchChromium } from "./launchChromium"
import { useBrowserPage } from "./useBrowserPage"
import { visitorOf } from "./visitorOf"

type BrowserState = Awaited<ReturnType<BrowserContext["storageState"]>>

/**
 * The built app with a backend of its own, in a phone-sized browser. Each test gets fresh sample data and an
 * empty browser, and fails when the page throws.
 */
export const useApp = (browserArguments: string[] = [], launch?: typeof launchChromium) => {
  let backend: Awaited<ReturnType<typeof startBackend>>
  const browser = useBrowserPage({}, browserArguments, launch)
  const signedIn = new Map<string, BrowserState>()

  const getUrl = (): string => app.url
  const app = Object.assign(
    visitorOf(() => browser.page, getUrl),
    {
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
      /** Somebody else with a browser of their own, beside the test's. */
      openOther: async (language?: Language) => {
        const page = await browser.openOther()
        return visitorOf(() => page, getUrl, language)
      },
      /** Signs in through the form the first time; later tests of the file take over what the browser kept. */
      openSignedIn: async (email = "ada@kivo.test", path = "/") => {
        const context = app.page.context()
        const kept = signedIn.get(email)
        if (kept) {
          // A page that runs on would write over what it finds there.
          if (app.page.url() !== "about:blank") await app.page.goto("about:blank")
          await context.setStorageState(kept)
        }
        await app.open(path)
        if (!kept) await app.signIn(email)
        await app.tabs().waitFor()
        if (kept) return
        // A link that still waits would be opened again in each later test.
        await app.page.waitForFunction(
          () => !JSON.parse(localStorage["root-v1"] ?? "{}").linkingService?.initialLinkPath,
        )
        signedIn.set(email, await context.storageState({ indexedDB: true }))
      },
    },
  )

  beforeAll(async () => {
    backend = await startBackend({ port: 0, web: process.env.APP_BUILD ?? "dist/test", log: false })
    app.url = backend.url
    app.control = controlOf(backend.url)
  })
  beforeEach(() => app.control.reset())
  afterAll(() => backend?.close())

  return app
}
