/*
 * Checks how a session starts, outlives a reload and ends, also where the browser's storage fails
 * or the server is slow. Replies and init scripts are put in place before the load or press they
 * are meant for, since they don't act on what has already happened. Where the screen can't show
 * the outcome, the tests read the requests that the server has recorded, or the storage and logs
 * in the page. Tests with two users go through logOut between them, so both use the same page and
 * browser storage.
 */
import { useApp } from "./support/app"

const app = useApp()
const { button, heading, press, tab } = app

const API = "/student-app"

/**
 * Returns only when the sign-in button is there, so that a caller can sign in as somebody else or
 * reload without overtaking the sign-out. It needs a screen on which Profile can be pressed.
 */
const logOut = async () => {
  await press("Profile")
  await press("Settings")
  await press("Log out")
  await button("Sign in").waitFor()
}

const homeFeed = () => app.page.getByRole("link", { name: "Announcement" })

describe("A signed-in student", () => {
  it("reaches the tabs, with one request each for what the start needs", async () => {
    await app.openSignedIn()

    const requests = await app.control.requests()
    // Counts only requests with a token, so that calls made before the sign-in don't add to the
    // number.
    const count = (path: string) =>
      requests.filter((request) => request.path === API + path && request.headers.authorization).length
    expect(count("/v4/account")).toBe(1)
    const feedOffsets = (await app.control.requests(`${API}/v5/feed`)).map(({ query }) => query.offset)
    // The feed may be asked for several pages, but for none of them twice: offsets 0 and 20 give a
    // set of 2 for 2 requests, while 0 and 0 give a set of 1 for 2.
    expect(new Set(feedOffsets).size).toBe(feedOffsets.length)
    expect(count("/v5/categories")).toBe(1)
    expect(count("/v1/feature-flags")).toBe(1)
  })

  it("starts on the home tab, and finds a tab as it was left", async () => {
    await app.openSignedIn()
    await homeFeed().waitFor()

    // Opens a page within the home tab. That page, and not the feed, has to be there after the
    // visit to Events.
    await app.text("Datasektionen").click()
    await heading("Datasektionen").waitFor()
    await tab("Events").click()
    await button(/^Open stage/).waitFor()
    await tab("Home").click()
    await heading("Datasektionen").waitFor()
  })

  it("gets in although the browser takes no writes, and out for good in each tab", async () => {
    await app.openSignedIn()
    // The script belongs to the context and not to the page, so the second tab gets it as well. It
    // takes effect from the next load on, which lets the sign-in above still save its session.
    // Only writes throw; reading and removing work as usual.
    await app.page.context().addInitScript(() => {
      const refuse = () => {
        throw new DOMException("No room", "QuotaExceededError")
      }
      Object.assign(Storage.prototype, { setItem: refuse })
      Object.assign(IDBObjectStore.prototype, { put: refuse })
    })
    await app.page.reload()
    await tab("Home").waitFor()
    // A page of the same context shares its storage, so this tab opens signed in without a sign-in
    // of its own.
    const otherTab = await app.page.context().newPage()
    await otherTab.goto(app.url)
    await otherTab.getByRole("tab", { name: "Home" }).waitFor()

    await logOut()
    // Nothing is pressed in the other tab: it has to learn of the sign-out by itself.
    await otherTab.getByRole("button", { name: "Sign in" }).waitFor()
    // A session that had stayed in the storage would let the student in again here.
    await app.page.reload()
    await button("Sign in").waitFor()
  })

  it("is signed out if the page is closed while the sign-out waits for a press", async () => {
    await app.openSignedIn("ada@kivo.test", "/company/kvarnby-banken")
    // Holding the reply for ten seconds leaves the press on Follow unfinished while the student
    // walks on to the sign-out.
    await app.control.replyWith({ method: "PUT", path: `${API}/v4/companies/follow`, delayMs: 10_000 })
    await press("Follow")
    await press("Back")
    await press("Profile")
    await press("Settings")
    await press("Log out")
    // The reload must not come before the started sign-out has been noted in the storage, since
    // the next load has nothing else to learn of it from. The quote after the colon is part of the
    // search, so an id of null doesn't count.
    await app.page.waitForFunction(() => Object.values(localStorage).join().includes('"leavingUserId":"'))
    await app.page.reload()
    await button("Sign in").waitFor()
  })

  it("gets in although the browser's database never opens", async () => {
    await app.page.addInitScript(() => {
      // An EventTarget takes handlers like a real open request, but never fires success or error.
      // Code that waits for the database without a limit would hang here. The script is added
      // before the first load, so the sign-in itself has to do without the database.
      Object.assign(IDBFactory.prototype, { open: () => new EventTarget() })
    })
    await app.open()
    await app.signIn()
    await tab("Home").waitFor()
  })

  it("stays signed in although that database no longer answers", async () => {
    await app.openSignedIn()
    // Here the sign-in has happened with a working database, and only the load after it finds the
    // silent one.
    await app.page.addInitScript(() => {
      Object.assign(IDBFactory.prototype, { open: () => new EventTarget() })
    })
    await app.page.reload()
    await tab("Home").waitFor()
  })

  it("stays signed in where an earlier version has kept the session, until the sign-out", async () => {
    await app.openSignedIn()
    // Moves the saved user from localStorage to IndexedDB, the other place where Firebase's web
    // library can keep it. The entry's name becomes the record's key, and its text is parsed
    // because the database holds the object itself. With the first copy removed, the next load can
    // only find the moved one.
    await app.page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          const key = Object.keys(localStorage).find((name) => name.startsWith("firebase:authUser"))!
          const user = { fbase_key: key, value: JSON.parse(localStorage[key]) }
          localStorage.removeItem(key)
          const opening = indexedDB.open("firebaseLocalStorageDb", 1)
          // Runs only if the database has to be created or upgraded, which is also the only time
          // when an object store can be added.
          opening.onupgradeneeded = () =>
            opening.result.createObjectStore("firebaseLocalStorage", { keyPath: "fbase_key" })
          opening.onsuccess = () => {
            const transaction = opening.result.transaction("firebaseLocalStorage", "readwrite")
            transaction.objectStore("firebaseLocalStorage").put(user)
            // Waits for the whole transaction and not just for the put, so that the record is
            // committed before the page reloads.
            transaction.oncomplete = () => resolve()
          }
        }),
    )
    await app.page.reload()
    await tab("Home").waitFor()

    await logOut()
    // Shows that the sign-out has cleared the database too, as a record left there would sign the
    // student in again.
    await app.page.reload()
    await app.page.getByRole("button", { name: "Sign in" }).waitFor()
  })

  it("doesn't wait for an identity provider that is silent", async () => {
    await app.openSignedIn()
    const path = "/identitytoolkit.googleapis.com/v1/accounts:lookup"
    // Nine slow replies also cover a lookup that is repeated, so the tabs have to come from the
    // saved session alone.
    await app.control.replyWith({ method: "POST", path, delayMs: 60_000, times: 9 })
    await app.page.reload()
    await tab("Home").waitFor()
  })

  it("starts on the career tab when there is nothing in the feed", async () => {
    // Has to be set before the sign-in, because the first reply of the feed decides on which tab
    // the app starts.
    await app.control.replyWith({
      method: "POST",
      path: `${API}/v5/feed`,
      body: { outdatedAt: "2099-01-01T00:00:00.000Z", items: [] },
    })
    await app.openSignedIn()
    await app.page.getByRole("tab", { name: "Career", selected: true }).waitFor()
  })

  it("is told when the server has too much to do", async () => {
    await app.control.replyWith({ method: "POST", path: `${API}/v5/feed`, status: 429 })
    await app.openSignedIn()
    await app.text(/heavy traffic/).waitFor()
  })

  it("stays signed in after a reload, and keeps no password anywhere", async () => {
    await app.open()
    await app.signIn()
    await app.tabs().waitFor()
    await app.page.reload()
    await homeFeed().waitFor()

    // Gathers what is kept in the browser and what the app has logged about itself into one text,
    // so that a single search covers it all.
    const traces = await app.page.evaluate(() =>
      JSON.stringify([
        { ...localStorage },
        window.kivo.breadcrumbs,
        window.kivo.crashReports,
        window.kivo.analytics.events,
      ]),
    )
    expect(traces).not.toContain("kivo-sample")
    // Encoded tokens of the JWT kind begin with an "e", so this finds an authorization header that
    // was copied into a log.
    expect(traces).not.toMatch(/Bearer e/)
  })

  it("leaves nothing to the next user", async () => {
    await app.openSignedIn()
    await tab("Career").waitFor()
    await logOut()

    // She studies where the career features are off.
    await app.signIn("freja@kivo.test")
    await homeFeed().waitFor()
    // A count doesn't wait for anything, so the feed has to be there first; otherwise 0 could just
    // mean that the tabs were not drawn yet.
    expect(await tab("Career").count()).toBe(0)
  })

  it("doesn't do what the last one has begun", async () => {
    const offer = `${API}/v5/offers/angan-coffee`
    await app.openSignedIn("ada@kivo.test", "/offer/angan-coffee")
    // After a failed redemption the app can't know whether the server has carried it out, which is
    // why the second press begins with a look.
    await app.control.replyWith({ method: "POST", path: `${offer}/consume`, status: 500 })
    await press("Redeem")
    await app.alert("Something went wrong").waitFor()
    await press("Back")
    // The second try first looks whether the first one has arrived.
    await app.control.replyWith({ method: "GET", path: offer, delayMs: 8000, times: 2 })
    await press("Redeem")
    // The wait is set up before the page is left and awaited only after the next user is in. Set
    // up later, it could miss the event.
    const look = app.page.waitForEvent("requestfinished", (request) => request.url().endsWith(offer))
    await press("Back")
    await logOut()
    await app.signIn("otto@kivo.test")
    await homeFeed().waitFor()

    await look
    // That nothing is sent can't be waited for, so a redemption that would follow the look gets
    // half a second to arrive.
    await app.page.waitForTimeout(500)
    const redemptions = await app.control.requests(`${offer}/consume`)
    // Counts tokens, not requests: the first user's attempts share one, and a redemption sent in
    // the next user's name would make it 2.
    expect(new Set(redemptions.map(({ headers }) => headers.authorization)).size).toBe(1)
  })

  it("opens a link that came before the sign-in", async () => {
    await app.open("/activityDetail/hackathon")
    await app.signIn()
    await heading("24-hour hackathon").waitFor()
  })

  it("opens such a link also when the account's language restarts the app", async () => {
    await app.page.addInitScript(() => {
      // The script runs again at each load. Since it fills in only a missing entry, it doesn't
      // undo the language that the app saves before it restarts.
      localStorage["root-v1"] ??= JSON.stringify({ settingsStore: { language: "sv" } })
    })
    await app.open("/activityDetail/hackathon")
    await app.page.getByRole("button", { name: "Logga in" }).click()
    await app.page.getByLabel("Mejladress").fill("ada@kivo.test")
    await app.page.getByLabel("Lösenord", { exact: true }).fill("kivo-sample")
    await app.page.getByRole("button", { name: "Logga in" }).click()
    await heading("24-hour hackathon").waitFor()
    // The English name shows that the restart has taken place, as the form above was still in
    // Swedish.
    await tab("Home").waitFor()
  })

  it("comes back from a scan link to the first screen", async () => {
    await app.open("/ticketScanner/some-activity/some-session")
    await heading("Start scanning").waitFor()
    // The link was the first page to be opened, so there is no earlier screen in the app to go
    // back to.
    await press("Back")
    await app.page.getByRole("button", { name: "Sign in" }).waitFor()

    const crumbs = await app.page.evaluate(() =>
      JSON.stringify([window.kivo.breadcrumbs, window.kivo.analytics.events]),
    )
    // The name of the route may be logged, but not the values in its address. The first check
    // makes sure that the visit was recorded at all.
    expect(crumbs).toContain("ticketScanner")
    expect(crumbs).not.toContain("some-session")
  })
})
