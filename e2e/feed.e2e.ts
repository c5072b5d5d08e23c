/*
 * Drives the home feed through dismissal, paging, stale and failing pages, slow pictures and a
 * refused edit. Pages are fetched as the student scrolls, so the tests script the answers to
 * `FEED` in the order in which the pages are asked for, scroll until a text shows, and then look
 * at the recorded requests. The order of the scripted answers is what decides which page goes
 * wrong.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()

const API = "/student-app"
const FEED = { method: "POST", path: `${API}/v5/feed` }

const announcement = () => app.page.getByRole("link", { name: "Announcement" })
const firstPost = () => app.button(/^Datasektionen: Exam weeks/)

/**
 * The wheel acts on whatever lies under the pointer, hence the move first. Scrolling is part of
 * what is retried, as further pages load on the way down; at least one step of 900 pixels is made
 * even if the text is already in view.
 */
const scrollTo = (text: string) =>
  eventually(async () => {
    await app.page.mouse.move(195, 500)
    await app.page.mouse.wheel(0, 900)
    expect(await app.page.getByText(text).filter({ visible: true }).count()).toBeGreaterThan(0)
  })

test("a student dismisses an announcement for good, and scrolls through what is new", async () => {
  await app.openSignedIn()
  await announcement().waitFor()
  await firstPost().waitFor()
  await app.press("Close")
  await announcement().waitFor({ state: "detached" })
  await eventually(async () => {
    // Undefined until the app has saved, which fails the match and leads to another try.
    const [saving] = await app.control.requests(`${API}/v3/users/config`)
    expect(saving?.body).toMatchObject({ config: { dismissedAnnouncements: ["welcome-back"] } })
  })

  await scrollTo("Explore your campus")
  await scrollTo("Hot employer right now")
  const pages = (await app.control.requests(FEED.path)).map(({ query }) => [query.offset, query.limit])
  // The first page asks for 5 items from 0, and the next for 10 from 0 + 5 = 5. Later pages are
  // left out, since their number depends on how far the scrolling went.
  expect(pages.slice(0, 2)).toEqual([
    ["0", "5"],
    ["5", "10"],
  ])

  await app.page.reload()
  // The post has to be there before the announcement is counted, or a page still loading would
  // pass as one without it.
  await firstPost().waitFor()
  expect(await announcement().count()).toBe(0)
})

test("a feed that is out of date starts over when the student wants it to", async () => {
  // Answers are used up in turn. This one changes nothing but the timing and stands for the first
  // page, so that the outdated answer falls to the second.
  await app.control.replyWith({ ...FEED, delayMs: 1 })
  await app.control.replyWith({ ...FEED, body: { outdatedAt: 1, items: [] } })
  await app.openSignedIn()
  await firstPost().waitFor()
  await scrollTo("missing out")
  // Makes the request sent by the press the first one on record.
  await app.control.forgetRequests()

  await app.text(/missing out/).click()
  await firstPost().waitFor()
  const [refresh] = await app.control.requests(FEED.path)
  expect(refresh?.query).toEqual({ offset: "0", limit: "5" })
})

test("the feed waits where the student left it, and loads nothing meanwhile", async () => {
  await app.openSignedIn()
  await firstPost().waitFor()
  // Two pages load before any scrolling. Both must be in before the student leaves, so that a
  // count of 2 at the end means that nothing was fetched meanwhile.
  await eventually(async () => expect(await app.control.requests(FEED.path)).toHaveLength(2))

  const place = async () => (await firstPost().boundingBox())?.y
  const start = await place()
  // Kept outside the retried function, so that each try can compare with the one before. Scrolling
  // has ended when two tries in a row agree and differ from the start: with a start of 600 and
  // readings of 200, -100 and -100, the third try passes.
  let stop: number | undefined
  await app.page.mouse.move(195, 500)
  await app.page.mouse.wheel(0, 700)
  await eventually(async () => {
    const last = stop
    stop = await place()
    expect(stop).not.toBe(start)
    expect(stop).toBe(last)
  })

  await app.press("Profile")
  await app.heading("Ada Lindqvist").waitFor()
  await app.page.goBack()
  await app.tab("Events").click()
  await app.page.getByRole("tab", { name: "Events", selected: true }).waitFor()
  await app.tab("Home").click()
  await eventually(async () => expect(await place()).toBe(stop))
  expect(await app.control.requests(FEED.path)).toHaveLength(2)
})

test("a picture's blur stands in for it until it has loaded, and doesn't shine through it then", async () => {
  // The promise runs its function at once, so `send` already releases the pictures by the time
  // anything can call it. Until then the route holds back each picture request.
  let send = () => {}
  const isSent = new Promise<void>((resolve) => (send = resolve))
  await app.page.route("**/pictures/**", async (route) => {
    await isSent
    await route.continue()
  })
  await app.openSignedIn()
  const layers = announcement().locator("img")
  // Gives one boolean per layer, the blur first and the picture second. An image that hasn't
  // loaded has a natural width of 0 and counts as invisible, whatever its style says.
  const getVisible = () =>
    layers.evaluateAll((images) =>
      images.map(
        (image) =>
          image.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
          (image as HTMLImageElement).naturalWidth > 0,
      ),
    )

  await eventually(async () => expect(await getVisible()).toEqual([true, false]))
  send()
  await eventually(async () => expect(await getVisible()).toEqual([false, true]))
})

test("a page that fails is tried again at the list's end, and by itself once the connection is back", async () => {
  // Counts all feed requests, also the first page, which succeeds: 1 + 2 failures makes the 3
  // expected below.
  const failures = () => app.control.requests(FEED.path)
  await app.control.replyWith({ ...FEED, delayMs: 1 })
  await app.control.replyWith({ ...FEED, status: 500, times: 2 })
  await app.openSignedIn()
  await firstPost().waitFor()
  await scrollTo("Something went wrong")
  await app.press("Refresh")
  await eventually(async () => expect(await failures()).toHaveLength(3))
  await app.text(/Something went wrong/).waitFor()

  // Goes off first, so that coming back on is a change the app can notice. Both failures are used
  // up by now, so the new try succeeds.
  await app.page.evaluate(() => window.kivo.network.set(false))
  await app.page.evaluate(() => window.kivo.network.set(true))
  await app.text(/Something went wrong/).waitFor({ state: "detached" })
  await scrollTo("Explore your campus")
})

test("a student whose changed post is refused hears of it in the feed, also on the way back there", async () => {
  const { page, control } = app
  await control.writePost({
    actor: { type: "user", key: "user-ada" },
    target: { type: "activity", key: "hackathon" },
    message: "Who brings spoons?",
  })
  await app.openSignedIn()
  // Sets up one refusal per call. Its delay of a second leaves time to switch tabs before the
  // answer comes.
  const change = async () => {
    await control.replyWith({ method: "PATCH", path: `${API}/v5/posts/*`, status: 400, delayMs: 1000 })
    await page.getByRole("button", { name: "Menu" }).filter({ visible: true }).first().click()
    await app.press("Edit post")
    await page.getByRole("textbox").filter({ visible: true }).last().fill("Who brings forks?")
    await app.press("Send")
  }
  const failure = app.alert("Failed to edit post")

  await change()
  await failure.waitFor()
  await app.button(/Who brings spoons/).waitFor()
  // The first alert has to be gone, or it could be taken for that of the second change.
  await failure.waitFor({ state: "detached" })

  // Listens before the change is sent, so that the response can't slip past.
  const refusal = page.waitForResponse((response) => response.status() === 400)
  await change()
  await app.tab("Events").click()
  await refusal
  expect(await failure.count()).toBe(0)
  await app.tab("Home").click()
  await failure.waitFor()
})
