import { readFile } from "node:fs/promises"
import { join } from "node:path"
import { gzipSync } from "node:zlib"

import { chromium } from "playwright-core"

import { findBrowser } from "../scripts/browser.mjs"
import { buildWeb, SMALLER_CODE } from "../scripts/buildWeb.mjs"
import { root, run } from "../scripts/run.mjs"
import { serve } from "./serve.mjs"

const RUNS = 11
const THROTTLING = 4

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)]

/** The time until React first puts the root component into the page. */
const firstRender = async (browser, url) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  await devTools.send("Emulation.setCPUThrottlingRate", { rate: THROTTLING })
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
  await context.close()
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
  await buildWeb("production", "dist/web")
  await run(
    "npx",
    ["expo", "export", "--platform", "web", "--output-dir", "../../dist/empty"],
    SMALLER_CODE,
    { cwd: join(root, "bench/emptyApp") },
  )

  const [app, empty] = await Promise.all([serve("dist/web"), serve("dist/empty")])
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: ["--disable-background-networking"],
  })
  const times = { app: [], empty: [] }
  for (let i = 0; i < RUNS; i++) {
    times.empty.push(await firstRender(browser, empty.url))
    times.app.push(await firstRender(browser, app.url))
  }
  await browser.close()
  app.close()
  empty.close()

  return [
    {
      name: "First render against an empty app",
      value: median(times.app) / median(times.empty),
      goal: 2.5,
      unit: "times",
    },
    { name: "Entry code, gzip", value: (await entryCodeSize("dist/web")) / 1024, goal: 450, unit: "KB" },
  ]
}
