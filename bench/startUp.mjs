import { readFile } from "node:fs/promises"
import { join } from "node:path"
import { gzipSync } from "node:zlib"

import { root } from "../scripts/run.mjs"
import { launchBrowser, openPage } from "./openPage.mjs"
import { compareRounds, measureInRounds, medianOfThree } from "./rounds.mjs"
import { serve } from "./serve.mjs"
import { FIRST_ROW, prepareSignIn, signIn, startApp } from "./startApp.mjs"

/** Has the page keep the time at which it first holds the text, or anything at all. */
const watchFor = (page, text) =>
  page.addInitScript((text) => {
    globalThis.isThere = new Promise((resolve) => {
      new MutationObserver((_, observer) => {
        const root = document.getElementById("root")
        if (!(text ? root?.textContent.includes(text) : root?.firstElementChild)) return
        observer.disconnect()
        resolve(performance.now())
      }).observe(document, { childList: true, subtree: true, characterData: true })
    })
  }, text)

/** The time from asking for the page until it holds the text, or until React puts the root component into it. */
const timeUntil = async (browser, url, text, storageState) => {
  const { page, slowDown, close } = await openPage(browser, storageState)
  await slowDown()
  await watchFor(page, text)
  await page.goto(url)
  const time = await page.evaluate(() => globalThis.isThere)
  await close()
  return time
}

/** The time from the identity provider's answer until the first rows of the home feed are in the page. */
const signInToFeed = async (browser, url) => {
  const { page, slowDown, close } = await openPage(browser)
  await watchFor(page, FIRST_ROW)
  const send = await prepareSignIn(page, url)
  // What the start has left to load is none of the sign-in's
  await page.waitForLoadState("networkidle")
  await slowDown()
  await send()
  const time = await page.evaluate(async () => {
    const filled = await globalThis.isThere
    const requests = performance.getEntriesByType("resource")
    return filled - requests.findLast(({ name }) => name.includes("signInWithPassword")).responseEnd
  })
  await close()
  return time
}

/** What the browser of a student keeps who has signed in before. */
const keepSignIn = async (browser, url) => {
  const { page, close } = await openPage(browser)
  await signIn(page, url)
  const state = await page.context().storageState({ indexedDB: true })
  await close()
  return state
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
  const [empty, production, whole] = servers
  const browser = await launchBrowser()
  const signedIn = await keepSignIn(browser, whole.url)
  const rounds = await measureInRounds({
    firstRender: medianOfThree(() => timeUntil(browser, production.url)),
    empty: medianOfThree(() => timeUntil(browser, empty.url)),
    start: () => timeUntil(browser, whole.url, FIRST_ROW, signedIn),
    signIn: () => signInToFeed(browser, whole.url),
  })
  await browser.close()
  servers.forEach((server) => server.close())

  const againstEmpty = (name, side, goal) => ({
    name: `${name}, against an empty app's first render`,
    ...compareRounds(
      rounds,
      (round) => round[side],
      (round) => round.empty,
    ),
    goal,
  })
  return [
    againstEmpty("First render", "firstRender", 2),
    againstEmpty("From a signed-in start to the home feed", "start", 10),
    againstEmpty("From the sign-in to the home feed", "signIn", 3),
    { name: "Entry code, gzip", value: (await entryCodeSize("dist/web")) / 1024, goal: 300, unit: "KB" },
  ]
}
