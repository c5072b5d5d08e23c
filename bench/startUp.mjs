import { readFile } from "node:fs/promises"
import { join } from "node:path"
import { gzipSync } from "node:zlib"

import { root } from "../scripts/run.mjs"
import { launchBrowser, median, openPage } from "./openPage.mjs"
import { serve } from "./serve.mjs"
import { FIRST_ROW, prepareSignIn, startApp } from "./startApp.mjs"

const RUNS = 7

/** The time until React first puts the root component into the page. */
const firstRender = async (browser, url) => {
  const { page, slowDown, close } = await openPage(browser)
  await slowDown()
  await page.addInitScript(() => {
    globalThis.firstRender = new Promise((resolve) => {
      new MutationObserver((_, observer) => {
        if (!document.getElementById("root")?.firstElementChild) return
        observer.disconnect()
        resolve(performance.now())
      }).observe(document, { childList: true, subtree: true })
    })
  })
  await page.goto(url)
  const time = await page.evaluate(() => globalThis.firstRender)
  await close()
  return time
}

/** The time from the identity provider's answer until the first rows of the home feed are in the page. */
const signInToFeed = async (browser, url) => {
  const { page, slowDown, close } = await openPage(browser)
  const send = await prepareSignIn(page, url)
  // What the start has left to load is none of the sign-in's
  await page.waitForLoadState("networkidle")
  await page.evaluate((row) => {
    globalThis.filled = new Promise((resolve) => {
      new MutationObserver((_, observer) => {
        if (!document.body.textContent.includes(row)) return
        observer.disconnect()
        resolve(performance.now())
      }).observe(document, { childList: true, subtree: true, characterData: true })
    })
  }, FIRST_ROW)
  await slowDown()
  await send()
  const time = await page.evaluate(async () => {
    const filled = await globalThis.filled
    const requests = performance.getEntriesByType("resource")
    return filled - requests.findLast(({ name }) => name.includes("signInWithPassword")).responseEnd
  })
  await close()
  return time
}

const entryCodeSize = async (folder) => {
  const html = await readFile(join(root, folder, "index.html"), "utf8")
  const scripts = [...html.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path)
  const sizes = await Promise.all(
    scripts.map(async (path) => gzipSync(await readFile(join(root, folder, path))).length),
  )
  return sizes.reduce((sum, size) => sum + size, 0)
}

export const benchStartUp = async () => {
  const servers = await Promise.all([serve("dist/emptyApp"), serve("dist/web"), startApp()])
  const [empty, app, signedOut] = servers
  const browser = await launchBrowser()
  const times = { empty: [], app: [], feed: [] }
  for (let i = 0; i < RUNS; i++) {
    times.empty.push(await firstRender(browser, empty.url))
    times.app.push(await firstRender(browser, app.url))
    times.feed.push(await signInToFeed(browser, signedOut.url))
  }
  await browser.close()
  servers.forEach((server) => server.close())

  const unit = "times"
  return [
    {
      name: "First render against an empty app",
      value: median(times.app) / median(times.empty),
      goal: 2.5,
      unit,
    },
    {
      name: "From the sign-in to the home feed, against an empty app's first render",
      value: median(times.feed) / median(times.empty),
      goal: 3,
      unit,
    },
    { name: "Entry code, gzip", value: (await entryCodeSize("dist/web")) / 1024, goal: 450, unit: "KB" },
  ]
}
