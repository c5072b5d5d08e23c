import { mkdir } from "node:fs/promises"
import { join } from "node:path"

import { chromium } from "playwright-core"

import { startBackend } from "../backend/startBackend"
import { visitorOf, type Visitor } from "../e2e/support/visitorOf"
import { findBrowser, installBrowser } from "./browser.mjs"
import { buildTestApp } from "./buildWeb.mjs"
import { installPackages } from "./install.mjs"
import { main, root } from "./run.mjs"

const FOLDER = join(root, "docs/screenshots")
/** Until the pictures on the screen have loaded and faded in. */
const SETTLING_TIME = 5000

type Step = (student: Visitor) => Promise<unknown>

/** Each picture's name, and how a signed-in student comes to what it shows. */
const PICTURES: Record<string, Step> = {
  home: async ({ tab, press }) => {
    await tab("Home").click()
    await press("Close")
  },
  event: ({ open }) => open("/activityDetail/spex-premiere"),
  ticket: ({ open }) => open("/ticket/club-night"),
  career: ({ tab }) => tab("Career").click(),
  offers: ({ tab }) => tab("Offers").click(),
}

/** Takes the README's pictures of the app again. They need a font with colour emoji, such as Noto Color Emoji. */
main(async () => {
  await installPackages()
  await installBrowser()
  await buildTestApp()
  await mkdir(FOLDER, { recursive: true })

  const backend = await startBackend({ port: 0, web: "dist/test" })
  const browser = await chromium.launch({ executablePath: findBrowser() })
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: "en-GB",
  })
  const student = visitorOf(
    () => page,
    () => backend.url,
  )
  await student.open()
  await student.signIn()
  await student.tabs().waitFor()
  for (const [name, open] of Object.entries(PICTURES)) {
    await open(student)
    await page.waitForTimeout(SETTLING_TIME)
    await page.screenshot({ path: join(FOLDER, `${name}.png`) })
  }
  await browser.close()
  await backend.close()
})
