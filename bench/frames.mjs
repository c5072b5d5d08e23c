/*
 * Times how long a frame lasts while the app scrolls two feeds and drags a map, and divides that
 * by the same figures for bare pages. `benchFrames` starts two servers and one browser, then has
 * `measureBare` and `measureApp` take turns in rounds. Both open contexts of their own and pass
 * the page to `scroll` and `drag`, which do their timing inside it, so that Playwright's own
 * messages don't lengthen the frames. In `measureApp` the steps depend on each other: `openMap`
 * has to bring in the offices before `drag` can be timed with them.
 */
import { serveManyCompanies } from "./manyCompanies.mjs"
import { launchBrowser, openPage } from "./openPage.mjs"
import { compareRounds, measureInRounds, sumUpRounds } from "./rounds.mjs"
import { signIn, startApp } from "./startApp.mjs"

/** Scrolls what is in the middle of the page, as a flick does. Gives the mean length of a frame. */
const scroll = async (page) => {
  // The last press has left the pointer among the rows, which would pass under it. Phones have none.
  await page.mouse.move(0, 0)
  return page.evaluate(async () => {
    const FRAMES = 200
    const STEP = 20
    const nextFrame = () => new Promise(requestAnimationFrame)
    // Climbs from whatever lies in the middle of the page to the nearest ancestor that overflows
    // and doesn't merely let its content spill out.
    let scroller = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    while (
      scroller.scrollHeight <= scroller.clientHeight ||
      getComputedStyle(scroller).overflowY === "visible"
    )
      scroller = scroller.parentElement

    const start = await nextFrame()
    let end
    for (let frame = 0; frame < FRAMES; frame++) {
      scroller.scrollTop += STEP
      end = await nextFrame()
    }
    // 200 frames of 20 pixels ask for 4,000. A list that stops before 2,000 would have stood still
    // for half of them, and frames without movement would flatter the mean.
    if (scroller.scrollTop < 2000) throw new Error(`Scrolled no further than ${scroller.scrollTop}`)
    return (end - start) / FRAMES
  })
}

/** Drags the map to and fro, and lets it settle each time. Gives the mean length of a frame. */
const drag = (page) =>
  page.evaluate(async () => {
    const STROKES = 4
    const FRAMES = 20
    const STEP = 6
    const nextFrame = () => new Promise(requestAnimationFrame)
    const fire = (target, type, x) =>
      target.dispatchEvent(
        new MouseEvent(type, {
          bubbles: true,
          cancelable: true,
          clientX: x,
          clientY: innerHeight / 2,
          view: window,
        }),
      )
    const map = [...document.querySelectorAll(".leaflet-container")].findLast((element) =>
      element.checkVisibility(),
    )
    const pane = map.querySelector(".leaflet-map-pane")
    const before = pane.style.transform

    const start = await nextFrame()
    let end
    for (let stroke = 0; stroke < STROKES; stroke++) {
      const direction = stroke % 2 ? 1 : -1
      // A stroke covers 20 × 6 = 120 pixels around the middle. On a page 390 wide the first goes
      // from 255 to 135 and the second from 135 back to 255, so the map stays over the same
      // offices.
      let x = innerWidth / 2 - (direction * FRAMES * STEP) / 2
      fire(pane, "mousedown", x)
      for (let frame = 0; frame < FRAMES; frame++) {
        // Goes to the document rather than the pane, as Leaflet follows a drag there once the
        // button is down.
        fire(document, "mousemove", (x += direction * STEP))
        end = await nextFrame()
        // Looked at after the first stroke's last move, since the next stroke takes the map back
        // to where it was.
        if (stroke === 0 && frame === FRAMES - 1 && pane.style.transform === before)
          throw new Error("The map doesn't move")
      }
      fire(document, "mouseup", x)
      // As many frames again without a move, for what the map does once it is let go. They count
      // too, hence the doubled divisor: 4 × 20 × 2 = 160 frames.
      for (let frame = 0; frame < FRAMES; frame++) end = await nextFrame()
    }
    return (end - start) / (STROKES * FRAMES * 2)
  })

/**
 * Opens the map, which asks for the rest of the companies, and waits until it is at rest with their offices on it.
 * Gives the length of the longest task meanwhile.
 */
const openMap = (page) =>
  page
    .getByRole("button", { name: "Map", exact: true })
    .last()
    .evaluate(async (button) => {
      const AT_REST = 1000
      const PATIENCE = 60_000
      const start = performance.now()
      let longest = 0
      let busyUntil = start
      // Browsers report only tasks of 50 ms or more here, so `longest` stays 0 if none takes that
      // long. Each report also moves `busyUntil` on, which the wait at the end reads.
      new PerformanceObserver((tasks) => {
        longest = Math.max(longest, ...tasks.getEntries().map(({ duration }) => duration))
        busyUntil = performance.now()
      }).observe({ type: "longtask" })
      // The list's offices alone make no group of several hundreds.
      const hasOffices = () =>
        [...document.querySelectorAll(".leaflet-marker-icon")].some(({ textContent }) => textContent > 500)

      button.click()
      while (!hasOffices()) {
        if (performance.now() - start > PATIENCE) throw new Error("The offices don't come")
        await new Promise((resolve) => setTimeout(resolve, 200))
      }
      // Waits a second at a time until a whole one has passed since the last report. If a task is
      // reported 300 ms into a wait, only 700 ms have gone by at its end, and another second
      // follows.
      do await new Promise((resolve) => setTimeout(resolve, AT_REST))
      while (performance.now() - busyUntil < AT_REST)
      return longest
    })

/**
 * Gives each view a context of its own, one after the other, so that they don't compete for the
 * processor. The page is slowed down only once its content is there, as loading isn't measured.
 */
const measureBare = async (browser, url) => {
  const measure = async (view, content, move) => {
    const { page, slowDown, close } = await openPage(browser)
    await page.goto(`${url}?${view}`)
    await page.locator(content).first().waitFor({ state: "attached" })
    await slowDown()
    const frame = await move(page)
    await close()
    return frame
  }
  return {
    home: await measure("bareHomeFeed", "[data-testid=row]", scroll),
    career: await measure("bareCareerFeed", "[data-testid=row]", scroll),
    map: await measure("bareMap", ".map-place", drag),
  }
}

/**
 * The companies' route has to be set before the sign-in, or the career feed could get its first
 * page from the backend instead.
 */
const measureApp = async (browser, url) => {
  const { page, slowDown, close } = await openPage(browser)
  await serveManyCompanies(page)
  await signIn(page, url)
  await slowDown()
  const home = await scroll(page)

  await page.getByRole("tab", { name: "Career" }).click()
  await page.getByText("Company 1", { exact: true }).first().waitFor()
  const career = await scroll(page)

  const longestTask = await openMap(page)
  const map = await drag(page)
  await close()
  return { home, career, longestTask, map }
}

export const benchFrames = async () => {
  const [app, pages, browser] = await Promise.all([startApp(), startApp("dist/bareViews"), launchBrowser()])
  const rounds = await measureInRounds({
    bare: () => measureBare(browser, pages.url),
    app: () => measureApp(browser, app.url),
  })
  await browser.close()
  app.close()
  pages.close()

  // `view` is the key under which both sides keep their figure. Frames of 20 ms in the app and 16
  // ms on the bare page make 1.25.
  const compare = (name, view, goal) => ({
    name: `Frames of ${name} against a bare one`,
    ...compareRounds(
      rounds,
      ({ app }) => app[view],
      ({ bare }) => bare[view],
    ),
    goal,
  })
  return [
    compare("the home feed", "home", 1.7),
    compare("the career feed", "career", 1.7),
    compare("a map with 10,000 offices", "map", 2),
    {
      name: "Longest task while those offices arrive",
      ...sumUpRounds(rounds, ({ app }) => app.longestTask, "ms"),
      goal: 500,
    },
  ]
}
