/*
 * Loads the app under good and bad conditions and checks what the student gets to see first.
 * Trouble is arranged before app.open, by replies of the test server, by routes that catch the
 * page's own files, or by scripts that run in the page. Where the app should recover, the test
 * waits for the landing page; where it shouldn't, for the message that takes its place. Counts of
 * requests and loads show how often it has tried.
 */
import { gzipSync } from "node:zlib"

import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()

const landingPage = () => app.page.getByRole("button", { name: "Sign in" })
const FLAGS = "/student-app/v1/feature-flags"

describe("The start", () => {
  it("shows a signed-out user the landing page, and asks the open endpoints without a token", async () => {
    await app.open()
    await landingPage().waitFor()

    const requests = await app.control.requests()
    // Asks only that both paths are among the requests, in whatever order and with whatever
    // others.
    expect(requests.map(({ path }) => path)).toEqual(
      expect.arrayContaining([FLAGS, "/student-app/v1/version-blocker"]),
    )
    expect(requests.filter(({ headers }) => headers.authorization)).toEqual([])
  })

  it("waits for little code before the first view", async () => {
    const page = await (await fetch(app.url)).text()
    // Takes the scripts named in the page itself, which are those the browser loads first, and
    // starts all downloads at once.
    const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => fetch(app.url + path))
    const codes = await Promise.all(scripts.map(async (script) => (await script).arrayBuffer()))
    // Adds up the compressed sizes: scripts of 102400 and 51200 bytes make 150 kilobytes.
    const kilobytes = codes.reduce((sum, code) => sum + gzipSync(code).length, 0) / 1024
    // Guards the pattern above: if it found no scripts, the sum would be 0 and pass the upper
    // limit unnoticed.
    expect(kilobytes).toBeGreaterThan(100)
    // A library may have brought more along: see docs/upgrading.md.
    expect(kilobytes).toBeLessThan(310)
  })

  it("asks again for the icons' font when that has failed to load", async () => {
    const isLoaded = () =>
      app.page.evaluate(() =>
        [...document.fonts].some(
          ({ family, status }) => /icomoon-outline/.test(family) && status === "loaded",
        ),
      )
    let requests = 0
    // The counter goes up before it is compared, so requests 1 and 2 are aborted and the third
    // goes through.
    await app.page.route("**/icomoon-outline.woff2", (route) =>
      ++requests < 3 ? route.abort() : route.continue(),
    )
    await app.openSignedIn()
    await eventually(async () => expect(await isLoaded()).toBe(true))
  })

  it("stays up at an address with a slash too many", async () => {
    // By the rules for URLs, an address that begins with two slashes names a host, so the app
    // can't use this path as it stands.
    await app.open("//signup")
    await app.text("Where do you study?").waitFor()
  })

  it("recovers from a failed gate while online", async () => {
    await app.control.replyWith({ method: "POST", path: FLAGS, status: 503, times: 2 })
    await app.open()
    await landingPage().waitFor()
    // Two refusals and the attempt that succeeds make 3, without a press from the student.
    expect(await app.control.requests(FLAGS)).toHaveLength(3)
  })

  it("lets the student go on without a server that never answers", async () => {
    // Enough slow replies for repeated attempts too, so that the way on is the button and not a
    // late answer.
    await app.control.replyWith({ method: "POST", path: FLAGS, delayMs: 60_000, times: 9 })
    await app.open()
    await app.page.getByRole("button", { name: "Continue" }).click()
    await landingPage().waitFor()
  })

  it("gets over an old page in the browser's cache, whose code has gone", async () => {
    // Fails only once: the first load finds no code, and the one that the page starts after it
    // does.
    await app.page.route(/\/_expo\/.*\/main-/, (route) => route.fulfill({ status: 404 }), { times: 1 })
    await app.open()
    await landingPage().waitFor()
  })

  it("says that no page has its code", async () => {
    let loads = 0
    await app.page.route(/\/_expo\/.*\/main-/, (route) => {
      loads++
      return route.fulfill({ status: 404 })
    })
    await app.open()
    await app.text(/^Kivo can't be loaded right now/).waitFor()
    // The first load and one more. A page that kept reloading itself would go past 2.
    expect(loads).toBe(2)
  })

  it("stops at the maintenance gate", async () => {
    await app.control.setFlags({ MAINTENANCE: true })
    await app.open()
    await app.page.getByRole("heading", { name: "Hello!" }).waitFor()
    expect(await landingPage().count()).toBe(0)
  })

  it("says that the connection is lost, and goes on when it is back", async () => {
    await app.atStart((kivo) => kivo.network.set(false))
    await app.open()
    await app.page.getByRole("heading", { name: "Whoops!" }).waitFor()

    await app.page.evaluate(() => window.kivo.network.set(true))
    await landingPage().waitFor()
  })

  it("installs a critical update that is found at once", async () => {
    await app.atStart((kivo) => {
      // The script runs again after the reload that installs the update. The mark outlives that
      // reload in the tab's session storage; without it, each load would announce another update
      // and reload again.
      if (sessionStorage.isUpdated) return
      sessionStorage.isUpdated = true
      kivo.updates.announce({ criticalIndex: 1 })
    })
    await app.open()
    await landingPage().waitFor()

    // The landing page alone would also be there without an update. The navigation type tells that
    // it came from a reload.
    const [load] = await app.page.evaluate(() => performance.getEntriesByType("navigation"))
    expect(load).toMatchObject({ type: "reload" })
  })

  // Three depths of damage: text that can't be parsed, valid JSON that is no object, and an object
  // whose known keys hold the wrong kinds of values.
  it.each([
    ["no JSON", "{"],
    ["a text", JSON.stringify("Kivo")],
    [
      "values of other kinds",
      JSON.stringify({ settingsStore: { language: 7 }, cartStore: [], perkStore: null }),
    ],
  ])("starts afresh when the saved state is damaged: %s", async (_, damaged) => {
    await app.page.addInitScript((value) => localStorage.setItem("root-v1", value), damaged)
    await app.open()
    await landingPage().waitFor()
    // Starting afresh isn't enough: the damage has to be reported too.
    expect(await app.page.evaluate(() => window.kivo.crashReports.length)).toBeGreaterThan(0)
  })

  it("sends the records that the last run could not", async () => {
    const record = { type: "load", action: "initial", element: "full", target: "dprt" }
    // Puts the batch in place before the app's first load, as if an earlier run had left it.
    await app.page.addInitScript(
      (value) => localStorage.setItem("logger-v1", value),
      JSON.stringify({ authStatus: "authenticated", batch: [record] }),
    )
    await app.open()
    await landingPage().waitFor()

    const path = "/student-app/v4/events/off-session"
    await eventually(async () => {
      // The list may be empty at first. The check then fails on undefined and is tried again.
      const [request] = await app.control.requests(path)
      // The saved record has no context or metadata, and both are sent as null.
      expect(request?.body).toEqual({ events: [{ ...record, context: null, metadata: null }] })
    })
  })
})
