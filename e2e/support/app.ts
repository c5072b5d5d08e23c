import type { TestHandle } from "../../app/platform/testHandle/contract"
import { startBackend } from "../../backend/startBackend"
import { controlOf } from "./Control"
import { useBrowserPage } from "./useBrowserPage"

/**
 * The built app with a backend of its own, in a phone-sized browser. Each test gets fresh sample data and an
 * empty browser, and fails when the page throws.
 */
export const useApp = () => {
  let backend: Awaited<ReturnType<typeof startBackend>>
  const browser = useBrowserPage()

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
    signIn: async (email = "ada@kivo.test", password = "kivo-sample") => {
      const signIn = app.page.getByRole("button", { name: "Sign in" })
      await signIn.click()
      await app.page.getByLabel("Email address").fill(email)
      await app.page.getByLabel("Password", { exact: true }).fill(password)
      await signIn.click()
    },
    openSignedIn: async () => {
      await app.open()
      await app.signIn()
      await app.page.getByRole("tablist").waitFor()
    },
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
