import type { BrowserContextOptions } from "playwright-core"

import { startBackend } from "../../backend/startBackend"
import { useBrowserPage } from "./useBrowserPage"

/** The address of `npm run gallery`, to try tests while the components change. */
const RUNNING_GALLERY = process.env.GALLERY_URL

/** The built gallery in a phone-sized browser. Each test opens a page of it by its name in `gallery/pageList.ts`. */
export const useGallery = (options?: BrowserContextOptions, browserArguments?: string[]) => {
  let server: Awaited<ReturnType<typeof startBackend>> | undefined
  const browser = useBrowserPage(options, browserArguments)

  beforeAll(async () => {
    if (!RUNNING_GALLERY) server = await startBackend({ port: 0, web: "dist/gallery", log: false })
  })
  afterAll(() => server?.close())

  return {
    get page() {
      return browser.page
    },
    open: async (name: string, language: "en" | "sv" = "en") => {
      await browser.page.goto(`${server?.url ?? RUNNING_GALLERY}/?page=${name}&language=${language}`)
      await browser.page.locator("#root *").first().waitFor({ state: "attached" })
    },
  }
}
